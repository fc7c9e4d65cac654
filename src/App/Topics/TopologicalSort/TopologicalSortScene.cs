using Merovane.App.Topics.Graphs;

namespace Merovane.App.Topics.TopologicalSort;

/// <summary>The scene of topological sort: a directed graph, the queue, and the order that comes out of it.</summary>
public static class TopologicalSortScene
{
    public static readonly GraphExamples Examples = new("TopologicalSortBfsExamplePrefKey", ExampleGraphs.TopologicalSort);

    public static SceneObject Create(GraphExamples examples)
    {
        var board = new GraphBoard(examples.Current);
        var inDegrees = new InDegrees(board);
        var path = new WalkedPath(NodeLook.Visited);
        var queue = GraphScene.CreateQueue((890, 260), captionSize: 22);
        var strip = new OrderStrip { Position = Stage.ToWorld((1055, 454)), Caption = TextLookup.Get("top_sort_caption_order"), Alpha = 0 };
        board.Object.AddAll([inDegrees, path, strip]);
        return GraphScene.Create(
            new ExamplesDialog(examples, Palette.WalksBookmark),
            "top_sort_bfs_initial_message",
            board, [(queue, 0.5f)],
            new TopologicalSortSteps(board, inDegrees, queue, strip, path).Write,
            TopologicalSortPages.CreateInfo, TopologicalSortPages.CreateCode());
    }
}
