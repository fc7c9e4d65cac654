using Merovane.App.Tests.Topics.Graphs;
using Merovane.App.Topics.Graphs;
using Merovane.App.Topics.SpanningTrees;

namespace Merovane.App.Tests.Topics.SpanningTrees;

public sealed class SpanningTreeLessonTests
{
    private static readonly Graph Chain = Graph.Parse("ABCDEF", "AB3 BC3 CD3 DE3 EF3");

    [Fact]
    public void The_examples_keep_the_rules_of_their_lessons() =>
        Assert.All(ExampleGraphs.SpanningTrees, static example => Assert.True(KeepsRules(example.Graph)));

    /// <summary>Few different weights give many ties. At the end the edges of the tree are marked, and no others.</summary>
    [Theory]
    [InlineData(AlgorithmKind.Mst)]
    [InlineData(AlgorithmKind.MstKruskal)]
    public void Any_graph_that_keeps_the_rules_is_played_there_and_back(AlgorithmKind kind)
    {
        var random = new Random(20);
        var graphs = RandomGraphs.Create(int.MaxValue, 6)
            .Select(graph => graph with { Edges = [.. graph.Edges.Select(edge => edge with { Weight = random.Next(1, 5) })] });
        SideBySide.Play(ExampleGraphs.SpanningTrees.Select(static example => example.Graph).Append(Chain).Concat(graphs.Where(KeepsRules)).Take(16), graph =>
        {
            using var driver = GraphLesson.Open(kind, kind == AlgorithmKind.Mst ? SpanningTreeScene.CreatePrim : SpanningTreeScene.CreateKruskal, graph);
            ThereAndBack.Play(driver);
            ImpatientClicks.Play(driver, () =>
            {
                var board = driver.World.Root.Find<GraphBoard>()!;
                var tree = kind == AlgorithmKind.Mst ? Prim.FindTree(graph) : Kruskal.FindTree(graph);
                Assert.Equal(
                    tree.Select(edge => graph.Find(edge.From, edge.To)!).ToHashSet(),
                    graph.Edges.Where(edge => board[edge].Describe().Contains($"{Palette.TreeEdge}")).ToHashSet());
            });
        });
    }

    [Fact]
    public void The_lightest_edge_always_waits_on_top()
    {
        using var driver = new AppDriver();
        driver.Open(AlgorithmKind.Mst);
        while (driver.IsEnabled("NextButton"))
        {
            driver.PressAndSettle("NextButton");
            var weights = driver.World.Root.FindAll<EdgeItem>().OrderBy(static item => -item.Position.Y).Select(static item => item.Edge.Weight).ToList();
            Assert.Equal(weights.Order(), weights);
        }
    }

    /// <summary>In a chain the queue is empty after every edge, which is no end yet.</summary>
    [Fact]
    public void Prim_is_finished_once()
    {
        using var driver = GraphLesson.Open(AlgorithmKind.Mst, SpanningTreeScene.CreatePrim, Chain);
        var lesson = driver.World.Root.Find<BaseAlgoActivity>()!;
        Assert.Single(Enumerable.Range(0, lesson.StepCount + 1).Select(lesson.BuildMessage), static message => message.StartsWith("All vertices are joined"));
    }

    [Fact]
    public void An_edge_stays_lit_while_Kruskal_says_why_it_is_left_out()
    {
        using var driver = new AppDriver();
        driver.Open(AlgorithmKind.MstKruskal);
        for (var step = 0; step < 19; step++)
            driver.PressAndSettle("NextButton");

        Assert.Contains("<b>CE</b> would only close a cycle", driver.Message);
        var board = driver.World.Root.Find<GraphBoard>()!;
        Assert.Equal("CE", board.Graph[board.Graph.Edges.Single(edge => board[edge].Describe().Contains(" lit "))]);
    }

    private static bool KeepsRules(Graph graph) =>
        graph.Letters == "ABCDEF" && graph.Edges.Count is >= 5 and <= 12 && GraphWalk.ReachesAll(graph) && graph.Edges.All(static edge => edge.From != edge.To)
        && graph.Edges.Select(static edge => (Math.Min(edge.From, edge.To), Math.Max(edge.From, edge.To))).Distinct().Count() == graph.Edges.Count;
}
