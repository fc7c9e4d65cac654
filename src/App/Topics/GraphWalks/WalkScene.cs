using Merovane.App.Topics.Graphs;

namespace Merovane.App.Topics.GraphWalks;

/// <summary>Depth-first and breadth-first search: a graph, its matrix, and a stack or a queue.</summary>
public static class WalkScene
{
    public static readonly GraphExamples DepthFirstExamples = new("DfsGraphTraversalExampleCaseKey", ExampleGraphs.DepthFirst, "DfsExample");

    public static readonly GraphExamples BreadthFirstExamples = new("BfsGraphTraversalExampleCaseKey", ExampleGraphs.BreadthFirst, "BfsExample");

    public static SceneObject CreateDepthFirst(GraphExamples examples)
    {
        var board = new GraphBoard(examples.Current);
        var matrix = new AdjacencyMatrix(board.Graph, Palette.VisitedDepthFirst) { Position = Stage.ToWorld((708, 182)) };
        var path = new WalkedPath(NodeLook.VisitedDepthFirst);
        var stack = new StackDs
        {
            Position = Stage.ToWorld((1212, 521.5f)), Capacity = 9, BoxSize = (84, 40), Pitch = 43, TextSize = 28, Gap = (12, 10.5f),
            DimAlpha = 0.55f, Speed = 1.5f, Caption = { Text = TextLookup.Get("caption_stack"), TextSize = 18 },
        };
        board.Object.Add(path);
        return GraphScene.Create(
            new ExamplesDialog(examples, Palette.WalksBookmark),
            new LocalizedMessage("dfs_detailed_graph_traversal_start_from", board.Graph[0]),
            board, [(matrix, 1), (stack, 1)],
            steps => new WalkSteps(board, matrix, path, steps).WriteDepthFirst(stack),
            DepthFirstPages.CreateInfo, DepthFirstPages.CreateCode());
    }

    public static SceneObject CreateBreadthFirst(GraphExamples examples)
    {
        var board = new GraphBoard(examples.Current);
        var (matrix, queue, writeSteps) = CreateBreadthFirstFigures(board);
        return GraphScene.Create(
            new ExamplesDialog(examples, Palette.WalksBookmark),
            new LocalizedMessage("bfs_message_start_traversal", board.Graph[0]),
            board, [(matrix, 1), (queue, 1)], writeSteps, BreadthFirstPages.CreateInfo, BreadthFirstPages.CreateCode());
    }

    /// <summary>What stands beside the graph, and the steps that go with it.</summary>
    public static (AdjacencyMatrix Matrix, QueueDs Queue, Action<StepTable> WriteSteps) CreateBreadthFirstFigures(GraphBoard board)
    {
        var matrix = new AdjacencyMatrix(board.Graph, Palette.VisitedBreadthFirst) { Position = Stage.ToWorld((962, 176)) };
        var path = new WalkedPath(NodeLook.VisitedBreadthFirst);
        var queue = GraphScene.CreateQueue((890, 509), captionSize: 20);
        board.Object.Add(path);
        return (matrix, queue, steps => new WalkSteps(board, matrix, path, steps).WriteBreadthFirst(queue));
    }

    /// <summary>One small graph on the pages of both walks, so that they can be compared.</summary>
    public static PanelElement CreateFigure(params string[] states) => PanelElement.Rect(new GraphFigure(
        Graph.Parse("ABCDE", "AB AC BD CE"), [(0, 45), (95, 0), (95, 90), (190, 0), (190, 90)], states));
}
