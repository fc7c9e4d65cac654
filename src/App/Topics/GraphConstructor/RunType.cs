using Merovane.App.Topics.Graphs;

namespace Merovane.App.Topics.GraphConstructor;

/// <summary>An algorithm that runs on a drawn graph.</summary>
/// <param name="TitleKey">The key of its name.</param>
/// <param name="ChoiceCount">How many vertices the learner chooses first: none, the start, or start and end.</param>
/// <param name="Write">Runs it, and says how to draw what it finds.</param>
public sealed record RunType(string TitleKey, int ChoiceCount, Action<RunSteps> Write)
{
    public static readonly RunType DepthFirst = new("game_title_dfs", 1, static run => run.Visit(GraphWalk.DepthFirst, NodeLook.VisitedDepthFirst))
    {
        SwitchKey = "constructor_switch_dfs",
    };

    public static readonly RunType BreadthFirst = new("game_title_bfs", 1, static run => run.Visit(GraphWalk.BreadthFirst, NodeLook.VisitedBreadthFirst))
    {
        SwitchKey = "constructor_switch_bfs",
    };

    public static readonly RunType Prim = new("game_title_mst", 1, static run => run.JoinTree(Graphs.Prim.FindTree(run.Graph, run.Start)))
    {
        SwitchKey = "constructor_switch_prim",
    };

    public static readonly RunType Kruskal = new("game_title_mst_kruskal", 0, static run => run.JoinTree(Graphs.Kruskal.FindTree(run.Graph)))
    {
        SwitchKey = "constructor_switch_kruskal", InitialMessage = "gc_kruskal_initial_message",
    };

    public static readonly RunType Dijkstra = new("game_title_dijkstra", 2, static run => run.Follow(Graphs.Dijkstra.FindPath(run.Graph, run.Start, run.End)));

    public static readonly RunType BellmanFord = new("game_title_bellman_ford", 2, static run =>
    {
        var (path, negativeCycle) = Graphs.BellmanFord.FindPath(run.Graph, run.Start, run.End);
        if (negativeCycle.Count > 0)
            run.NameCycle(negativeCycle);
        else
            run.Follow(path);
    });

    public LocalizedMessage InitialMessage { get; init; } = "gc_select_start_vertex";

    /// <summary>The key of one word for the switch between two algorithms.</summary>
    public string SwitchKey { get; init; } = "";
}
