namespace Merovane.App.Topics.GraphConstructor;

/// <summary>What a graph is drawn for. Each kind has edges of its own.</summary>
/// <param name="CaptionKey">The key of its name, one or two words.</param>
/// <param name="Icon">The name of its icon among the program's pictures.</param>
/// <param name="Runs">The algorithms that run on such a graph: one, or two with a switch between them.</param>
public sealed record ConstructorAlgoType(string CaptionKey, string Icon, params IReadOnlyList<RunType> Runs)
{
    public static readonly ConstructorAlgoType DfsBfs = new("constructor_kind_traversal", "graph-plain", RunType.DepthFirst, RunType.BreadthFirst);

    public static readonly ConstructorAlgoType Mst = new("constructor_kind_spanning_tree", "graph-weighted", RunType.Prim, RunType.Kruskal) { Weights = (1, 99) };

    public static readonly ConstructorAlgoType Dijkstra = new("constructor_kind_dijkstra", "graph-directed", RunType.Dijkstra) { IsDirected = true, Weights = (1, 99) };

    public static readonly ConstructorAlgoType BellmanFord = new("constructor_kind_bellman_ford", "graph-negative", RunType.BellmanFord) { IsDirected = true, Weights = (-99, 99) };

    public static readonly IReadOnlyList<ConstructorAlgoType> All = [DfsBfs, Mst, Dijkstra, BellmanFord];

    public bool IsDirected { get; init; }

    /// <summary>The range of the weights, if edges have any.</summary>
    public (int Min, int Max)? Weights { get; init; }
}
