using Merovane.App.Topics.Graphs;

namespace Merovane.App.Tests.Topics.Graphs;

/// <summary>Graphs of all kinds, the same in every run.</summary>
internal static class RandomGraphs
{
    private const string Letters = "ABCDEFGHIJKL";

    /// <summary>Few and many edges, in any order and direction; some graphs fall into parts.</summary>
    public static IEnumerable<Graph> Create(int count, int maxVertices = 12)
    {
        var random = new Random(20);
        for (var i = 0; i < count; i++)
        {
            var letters = Letters[..random.Next(1, maxVertices + 1)];
            var density = random.NextDouble();
            var edges = CreatePairs(letters.Length).Where(_ => random.NextDouble() < density)
                .Select(pair => random.Next(2) == 0 ? pair : new GraphEdge(pair.To, pair.From)).ToArray();
            random.Shuffle(edges);
            yield return new Graph(letters, edges);
        }
    }

    /// <summary>Directed and without a cycle: every edge leads forward in an order that the letters do not tell.</summary>
    public static IEnumerable<Graph> CreateWithoutCycle(int count, int maxVertices)
    {
        var random = new Random(21);
        foreach (var graph in Create(count, maxVertices))
        {
            var order = Enumerable.Range(0, graph.Count).ToArray();
            random.Shuffle(order);
            yield return graph with
            {
                Edges = [.. graph.Edges.Select(edge => order[edge.From] < order[edge.To] ? edge : new GraphEdge(edge.To, edge.From))],
                IsDirected = true,
            };
        }
    }

    private static IEnumerable<GraphEdge> CreatePairs(int count) =>
        from a in Enumerable.Range(0, count)
        from b in Enumerable.Range(a + 1, count - a - 1)
        select new GraphEdge(a, b);
}
