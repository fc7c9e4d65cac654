using Merovane.App.Topics.Graphs;

namespace Merovane.App.Topics.SpanningTrees;

/// <summary>Two ways to the lightest tree that joins all vertices, on the same graphs: once with a queue of edges, once with a forest of sets.</summary>
public static class SpanningTreeScene
{
    private const float SelectionSpeed = 8;
    private const string ExamplesKey = "MstExamplePrefKey";

    private static readonly Color BookmarkColor = Color.FromHex("#C0E4FF");

    public static readonly GraphExamples PrimExamples = new(ExamplesKey, ExampleGraphs.SpanningTrees);

    /// <summary>Here the edges come by weight, so there is no vertex at which it starts. The learner's choice holds for both.</summary>
    public static readonly GraphExamples KruskalExamples = new(ExamplesKey, [.. ExampleGraphs.SpanningTrees.Select(static example => example with { StartFlag = null })]);

    public static SceneObject CreatePrim(GraphExamples examples)
    {
        var board = new GraphBoard(examples.Current)
        {
            Position = Stage.ToWorldWay((200, 0)), LegendPlace = Stage.ToWorld((912, 567)), DimmingTime = 0.3f, HighlightSpeed = SelectionSpeed,
        };
        var queue = new EdgeQueue { Position = Stage.ToWorld((1180, 452)) };
        return GraphScene.Create(
            new ExamplesDialog(examples, BookmarkColor), "mst_consider_weighted_graph", board, [(queue, 0)],
            steps => PrimSteps.Write(board, queue, steps), PrimPages.CreateInfo, PrimPages.CreateCode());
    }

    public static SceneObject CreateKruskal(GraphExamples examples)
    {
        var board = new GraphBoard(examples.Current) { HighlightSpeed = SelectionSpeed };
        var forest = new SetForest(new DisjointSets(board.Graph.Count)) { Position = Stage.ToWorld((984, 247.5f)) };
        return GraphScene.Create(
            new ExamplesDialog(examples, BookmarkColor), "kr_initial_message", board, [(forest, 1)],
            steps => KruskalSteps.Write(board, forest, steps), KruskalPages.CreateInfo, KruskalPages.CreateCode());
    }
}
