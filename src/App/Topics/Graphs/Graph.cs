using System.Globalization;

namespace Merovane.App.Topics.Graphs;

/// <summary>Vertices and edges without a picture. A vertex is known by its number, its place among the letters.</summary>
public sealed record Graph(string Letters, IReadOnlyList<GraphEdge> Edges, bool IsDirected = false)
{
    public int Count => Letters.Length;

    /// <param name="edges">The letters of both ends of each edge, with its weight if it has one: "AB AC12 BC-3".</param>
    public static Graph Parse(string letters, string edges, bool isDirected = false) =>
        new(letters, [.. edges.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(edge => new GraphEdge(
            letters.IndexOf(edge[0]), letters.IndexOf(edge[1]),
            edge.Length > 2 ? int.Parse(edge.AsSpan(2), CultureInfo.InvariantCulture) : 1))], isDirected);

    /// <summary>The name of a vertex, of an edge or of a path: its letters.</summary>
    public string this[params IEnumerable<int> vertices] => string.Concat(vertices.Select(LetterOf));

    public string this[GraphEdge edge] => this[edge.From, edge.To];

    public char LetterOf(int vertex) => Letters[vertex];

    /// <summary>The edge that leads from one vertex to the other; without directions either end may come first.</summary>
    public GraphEdge? Find(int from, int to) => EdgesOf(from).FirstOrDefault(edge => edge.OtherEndThan(from) == to);

    /// <summary>The edges that lead away from a vertex, in the order in which the graph lists them.</summary>
    public IEnumerable<GraphEdge> EdgesOf(int vertex) => Edges.Where(edge => IsDirected ? edge.From == vertex : edge.Touches(vertex));

    /// <summary>Where the edges of a vertex lead, in the same order.</summary>
    public IEnumerable<int> NeighboursOf(int vertex) => EdgesOf(vertex).Select(edge => edge.OtherEndThan(vertex));
}
