using Merovane.App.Topics.GraphConstructor;

namespace Merovane.App.Tests.Topics.GraphConstructor;

/// <summary>What has to be on the board, kept plainly: letters, and each edge by its two letters with its weight.</summary>
internal sealed record DrawnRecord(string Letters, IReadOnlyDictionary<string, int> Edges)
{
    public static readonly DrawnRecord Empty = new("", new Dictionary<string, int>());

    public bool AreJoined(string one, string other) => Edges.ContainsKey(one + other) || Edges.ContainsKey(other + one);

    public DrawnRecord AddVertex() =>
        Letters.Length == 12 ? this : this with { Letters = string.Concat(Letters.Append("ABCDEFGHIJKL".First(letter => !Letters.Contains(letter))).Order()) };

    public DrawnRecord AddEdge(string name, int weight) => this with { Edges = new Dictionary<string, int>(Edges) { [name] = weight } };

    /// <summary>Takes away an edge, or a vertex with all its edges.</summary>
    public DrawnRecord Delete(string name) => new(
        name.Length == 1 ? Letters.Replace(name, "") : Letters,
        Edges.Where(edge => !edge.Key.Contains(name)).ToDictionary());

    /// <summary>The matrix that algorithms get has to say the same, and the picture has to be sound.</summary>
    public void AssertShown(GraphComponentManager board)
    {
        var graph = board.ToGraph();
        Assert.Equal(Letters, graph.Letters);
        for (var from = 0; from < Letters.Length; from++)
            for (var to = 0; to < Letters.Length; to++)
            {
                int? there = Edges.TryGetValue($"{Letters[from]}{Letters[to]}", out var weight) ? weight : null;
                if (there is null && !board.Type.IsDirected && Edges.TryGetValue($"{Letters[to]}{Letters[from]}", out weight))
                    there = weight;
                Assert.Equal(there, graph.Find(from, to)?.Weight);
            }
        Assert.Equal(Letters.Length, board.Object.FindAll<Node>().Count);
        Assert.Equal(Edges.Count, board.Object.FindAll<Link>().Count);
        Assert.All(board.Edges, edge => Assert.Subset(board.Vertices.ToHashSet(), new HashSet<GcVertex> { edge.Start, edge.End }));
        foreach (var vertex in board.Vertices)
        {
            Assert.Equal(vertex.Position, DrawingBoardBounds.Limit(vertex.Position));
            Assert.DoesNotContain(board.Vertices, other => other != vertex && DrawingBoardBounds.AreTooNear(other.Position, vertex.Position));
        }
    }
}
