using Merovane.App.Tests.Topics.Graphs;
using Merovane.App.Topics.Graphs;
using Merovane.App.Topics.GraphWalks;
using static Merovane.App.AlgorithmKind;

namespace Merovane.App.Tests.Topics.GraphWalks;

public sealed class WalkLessonTests
{
    [Theory]
    [InlineData(GraphDfsInDetails, 9)]
    [InlineData(GraphBfsInDetails, 6)]
    public void Any_connected_graph_can_be_walked_there_and_back(AlgorithmKind kind, int maxVertices)
    {
        var examples = kind == GraphDfsInDetails ? ExampleGraphs.DepthFirst : ExampleGraphs.BreadthFirst;
        var graphs = examples.Select(static example => example.Graph).Concat(CreateGraphs(maxVertices));
        SideBySide.Play(graphs, graph =>
        {
            using var driver = Open(kind, graph);
            Assert.Equal(2 * graph.Count, ThereAndBack.Play(driver));
            GraphLesson.StepQuickly(driver);
        });
    }

    [Fact]
    public void The_row_of_the_last_vertex_is_read_to_its_end()
    {
        using var driver = Open(GraphBfsInDetails, Graph.Parse("ABC", "AB BC"));
        for (var step = 1; step < 6; step++)
            driver.PressAndSettle("NextButton");
        var lit = new HashSet<int>();
        for (driver.Press("NextButton"); driver.World.IsMoving; driver.Tick())
            lit.UnionWith(Cells().Index().Where(static cell => cell.Item.IsLit).Select(static cell => cell.Index));
        Assert.Empty(new[] { 6, 7, 8, 11 }.Except(lit));
        Assert.DoesNotContain(Cells(), static cell => cell.IsLit);

        IEnumerable<MatrixCell> Cells() => driver.World.Root.FindAll<MatrixCell>();
    }

    [Fact]
    public void The_matrix_does_not_wait_until_the_queue_has_moved_up()
    {
        using var driver = Open(GraphBfsInDetails, Graph.Parse("ABC", "AB AC"));
        for (var step = 1; step < 5; step++)
            driver.PressAndSettle("NextButton");
        var boxes = driver.World.Root.Find<QueueDs>()!.Boxes;
        var rowOfB = driver.World.Root.FindAll<MatrixCell>()[10];
        for (driver.Press("NextButton"); !rowOfB.IsLit; driver.Tick())
            Assert.True(driver.World.IsMoving);
        Assert.NotEqual(boxes.PlaceOf(0), boxes.Order.Single().Position);
    }

    [Fact]
    public void Nothing_stands_still_between_the_stack_and_the_matrix()
    {
        using var driver = Open(GraphDfsInDetails, Graph.Parse("AB", "AB"));
        driver.PressAndSettle("NextButton", "NextButton");
        var rowOfA = driver.World.Root.FindAll<MatrixCell>()[4];
        var (before, still) = (driver.Describe(), 0);
        for (driver.Press("NextButton"); !rowOfA.IsLit; driver.Tick())
        {
            var now = driver.Describe();
            still = now.SequenceEqual(before) ? still + 1 : 0;
            Assert.InRange(still, 0, 2);
            before = now;
        }
    }

    [Fact]
    public void A_chosen_example_is_shown_from_the_beginning()
    {
        using var driver = new AppDriver();
        driver.Open(GraphDfsInDetails);
        var first = Choose(3);
        Assert.Equal("DfsExample3", AppPrefs.GetString("DfsGraphTraversalExampleCaseKey"));
        Assert.Same(ExampleGraphs.DepthFirst[2].Graph, driver.World.Root.Find<GraphBoard>()!.Graph);

        driver.PressAndSettle("NextButton");
        Assert.Equal(first, Choose(3));

        IReadOnlyList<string> Choose(int number)
        {
            GameController.Instance.OnExamples();
            driver.Settle();
            driver.Press($"Example {number}");
            return ThereAndBack.Look(driver);
        }
    }

    private static AppDriver Open(AlgorithmKind kind, Graph graph) =>
        GraphLesson.Open(kind, kind == GraphDfsInDetails ? WalkScene.CreateDepthFirst : WalkScene.CreateBreadthFirst, graph);

    private static IEnumerable<Graph> CreateGraphs(int count)
    {
        var letters = "ABCDEFGHI"[..count];
        var others = Enumerable.Range(1, count - 1).ToArray();
        yield return new Graph(letters, [.. others.Select(static vertex => new GraphEdge(vertex - 1, vertex))]);
        yield return new Graph(letters, [.. others.Select(static vertex => new GraphEdge(vertex, 0))]);
        yield return new Graph(letters, [.. others.Select(static vertex => new GraphEdge(vertex - 1, vertex)), new GraphEdge(count - 1, 0)]);
        yield return new Graph(letters, [.. others.SelectMany(static to => Enumerable.Range(0, to).Select(from => new GraphEdge(from, to)))]);
        foreach (var graph in RandomGraphs.Create(60, count).Where(static graph => graph.Count > 1 && GraphWalk.ReachesAll(graph)).Take(12))
            yield return graph;
    }
}
