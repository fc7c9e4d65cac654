using Merovane.App.Topics.Graphs;

namespace Merovane.App.Topics.ShortestPaths;

/// <summary>Dijkstra's algorithm and that of Bellman and Ford on the same picture.</summary>
public static class ShortestPathScene
{
    private static readonly Color BookmarkColor = Color.FromHex("#FFC0C9");

    public static readonly GraphExamples DijkstraExamples = new("DijkstraPrefKey", ExampleGraphs.Dijkstra);

    public static readonly GraphExamples BellmanFordExamples = new("BellmanFordPrefKey", ExampleGraphs.BellmanFord);

    public static SceneObject CreateDijkstra(GraphExamples examples) => Create(
        examples, new(examples.Current, marksVertices: true), "dijkstra_initial_message", DijkstraSteps.Write,
        DijkstraPages.CreateInfo, DijkstraPages.CreateCode());

    public static SceneObject CreateBellmanFord(GraphExamples examples) => Create(
        examples, new(examples.Current, marksVertices: false), "bellman_ford_initial_message", BellmanFordSteps.Write,
        BellmanFordPages.CreateInfo, BellmanFordPages.CreateCode());

    private static SceneObject Create(
        GraphExamples examples, ShortestPathBoard board, string initialMessage, Action<ShortestPathBoard, StepTable> writeSteps,
        Func<IReadOnlyList<InfoTab>> createInfo, CheckTheCodeContent code) => GraphScene.Create(
            new ExamplesDialog(examples, BookmarkColor),
            new LocalizedMessage(initialMessage, board.Graph[board.Start]),
            board.Picture, [(board.Table, DistanceTable.DimmedAlpha)],
            steps => writeSteps(board, steps),
            createInfo, code);
}
