using Merovane.App.Topics.Graphs;

namespace Merovane.App.Topics.GraphWalks;

/// <summary>Both walks told more briefly: in one sentence a vertex, or with the picture of the lesson and other words.</summary>
public static class SimpleWalkScene
{
    private const float VertexTime = 2 / 3f;

    /// <summary>The lesson has nearly the same four graphs, and the learner's choice holds for both.</summary>
    public static readonly GraphExamples BreadthFirstExamples = new("BfsGraphTraversalExampleCaseKey",
        [
            ExampleGraphs.BreadthFirst[1], ExampleGraphs.BreadthFirst[0], ExampleGraphs.BreadthFirst[2],
            ExampleGraphs.BreadthFirst[3] with { Graph = Graph.Parse("ABCDEF", "AB AF BC CF CD DE") },
        ],
        "BfsExample");

    public static SceneObject CreateDepthFirst()
    {
        var board = new GraphBoard(WalkScene.DepthFirstExamples.Current) { VertexTime = VertexTime };
        var path = new WalkedPath(NodeLook.VisitedDepthFirst);
        var hint = new NeighbourHint();
        board.Object.AddAll([path, hint]);
        return Create(WalkScene.DepthFirstExamples, board, SimpleDepthFirst.Tell(board.Graph), [new Explanation(TextLookup.Get("dfs_algorithm_explanation"))],
            steps => GraphWalk.DepthFirst(board.Graph, 0, visit =>
            {
                // Neither in the first steps nor at the end, and only where there can be a choice.
                var isDue = steps.Count > 1 && steps.Count < board.Graph.Count - 1 && board.Graph.NeighboursOf(visit.Vertex).Count() > 1;
                steps.Add(isDue ? path.GoTo(board[visit.Vertex]).Then(hint.Show) : path.GoTo(board[visit.Vertex]));
            }),
            "dfs_graph_traversal_info", DepthFirstPages.CreateCode());
    }

    public static SceneObject CreateBreadthFirst()
    {
        var board = new GraphBoard(BreadthFirstExamples.Current) { VertexTime = VertexTime };
        var path = new WalkedPath(NodeLook.VisitedBreadthFirst);
        board.Object.Add(path);
        return Create(BreadthFirstExamples, board, SimpleBreadthFirst.Tell(board.Graph), [new Explanation(SimpleBreadthFirst.Explain(board.Graph))],
            steps => GraphWalk.BreadthFirst(board.Graph, 0, visit => steps.Add(path.GoTo(board[visit.Vertex]))),
            "bfs_graph_traversal_info", BreadthFirstPages.CreateCode());
    }

    public static SceneObject CreateDetailedBreadthFirst()
    {
        var board = new GraphBoard(BreadthFirstExamples.Current) { VertexTime = VertexTime };
        var (matrix, queue, writeSteps) = WalkScene.CreateBreadthFirstFigures(board);
        return Create(BreadthFirstExamples, board, DetailedBreadthFirst.Tell(board.Graph), [matrix, queue], writeSteps,
            "bfs_graph_traversal_info", BreadthFirstPages.CreateCode());
    }

    /// <param name="sentences">What is said before the first step, and with each one.</param>
    /// <param name="writeSteps">What is said with these steps is not heard.</param>
    private static SceneObject Create(
        GraphExamples examples, GraphBoard board, IReadOnlyList<LocalizedMessage> sentences, IReadOnlyList<Component> figures,
        Action<StepTable> writeSteps, string info, CheckTheCodeContent code) =>
        GraphScene.Create(
            new ExamplesDialog(examples, Palette.WalksBookmark), sentences[0], board, [.. figures.Select(static figure => (figure, 1f))],
            steps =>
            {
                var silent = new StepTable();
                writeSteps(silent);
                for (var i = 0; i < silent.Count; i++)
                    steps.Add(sentences[i + 1], silent[i]);
            },
            () => [new("", CheckTheCodeContent.InDialog(null, PanelElement.Text(info)))],
            code);
}
