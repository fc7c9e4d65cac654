using Merovane.App.Topics.Graphs;

namespace Merovane.App.Topics.GraphConstructor;

/// <summary>The steps of a run, and what they draw. Each shows one vertex or edge more of what was found, and names all so far.</summary>
/// <param name="chosen">Where the run starts and, for a path, where it shall end.</param>
public sealed class RunSteps(GraphComponentManager board, Graph graph, IReadOnlyList<int> chosen) : Component
{
    public StepTable Table { get; } = new();

    public Graph Graph => graph;

    public int Start => chosen[0];

    public int End => chosen[1];

    /// <summary>Joins the vertices in the order in which a walk visits them. If it cannot reach all, the last step says so.</summary>
    public void Visit(Action<Graph, int, Action<WalkVisit>, Action<WalkTake>?> walk, NodeLook visited)
    {
        var (path, names, order) = (new WalkedPath(visited), new List<string>(), new List<int>());
        Object.Add(path);
        walk(graph, Start, visit => order.Add(visit.Vertex), null);
        foreach (var vertex in order)
            Table.Add(vertex == order[^1] && order.Count < graph.Count ? "gc_visited_vertexes_part" : "gc_visited_vertexes", [Add(names, vertex)],
                path.GoTo(board.Vertices[vertex]));
    }

    public void JoinTree(IReadOnlyList<GraphEdge> tree)
    {
        var names = new List<string>();
        foreach (var edge in tree)
            Table.Add("gc_mst", [Add(names, edge.From, edge.To)], board[board.Vertices[edge.From], board.Vertices[edge.To]].JoinTree());
    }

    /// <param name="vertices">Those on the path; none if there is no path.</param>
    public void Follow(IReadOnlyList<int> vertices)
    {
        if (vertices.Count == 0)
            Table.Add("gc_no_path", [graph[Start], graph[End]], Animations.Nothing);
        var names = new List<string>();
        var path = new WalkedPath(NodeLook.Visited);
        Object.Add(path);
        foreach (var vertex in vertices)
            Table.Add("gc_shortest_path", [graph[Start], graph[End], Add(names, vertex)], path.GoTo(board.Vertices[vertex]));
    }

    public void NameCycle(IReadOnlyList<int> negativeCycle) => Table.Add(
        "gc_bellman_ford_negative_cycle", [TextList.JoinWithCommas(negativeCycle.Select(vertex => graph[vertex]), isBold: true)],
        Animations.Together(negativeCycle.Select(vertex => board.Vertices[vertex].ChangeLook(NodeLook.VisitedDepthFirst))));

    /// <summary>Names a vertex or an edge behind those named before, and gives the whole list.</summary>
    private string Add(List<string> names, params IEnumerable<int> vertices)
    {
        names.Add(graph[vertices]);
        return TextList.JoinWithCommas(names, isBold: true);
    }
}
