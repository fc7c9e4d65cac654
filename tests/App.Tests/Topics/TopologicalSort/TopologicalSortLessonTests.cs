using Merovane.App.Tests.Topics.Graphs;
using Merovane.App.Topics.Graphs;
using Merovane.App.Topics.TopologicalSort;

namespace Merovane.App.Tests.Topics.TopologicalSort;

public sealed class TopologicalSortLessonTests
{
    [Fact]
    public void Any_graph_without_a_cycle_can_be_sorted_there_and_back()
    {
        var graphs = RandomGraphs.CreateWithoutCycle(40, maxVertices: 6).Where(static graph => graph.Edges.Count > 0).Take(16);
        SideBySide.Play(ExampleGraphs.TopologicalSort.Select(static example => example.Graph).Concat(graphs), graph =>
        {
            using var driver = GraphLesson.Open(AlgorithmKind.TopologicalSortBfs, TopologicalSortScene.Create, graph);
            ThereAndBack.Play(driver);
            GraphLesson.StepQuickly(driver);
        });
    }

    [Fact]
    public void Only_what_is_explained_is_bright()
    {
        var graph = Graph.Parse("ABCDE", "AB AC BC CD DE", isDirected: true);
        using var driver = GraphLesson.Open(AlgorithmKind.TopologicalSortBfs, TopologicalSortScene.Create, graph);
        var board = driver.World.Root.Find<GraphBoard>()!;
        for (var i = 0; i < 3; i++)
            driver.PressAndSettle("NextButton");

        Assert.Equal("From <b>A</b> you get directly to: <b>B, C</b>.", driver.Message);
        Assert.Equal([0, 1, 2], Enumerable.Range(0, 5).Where(vertex => board[vertex].Alpha == 1));
        Assert.Equal([(0, 1), (0, 2)], graph.Edges.Where(edge => board[edge].Alpha == 1).Select(static edge => (edge.From, edge.To)));
    }

    [Fact]
    public void Each_event_is_a_step()
    {
        var graph = Graph.Parse("ABCD", "AB AC BD CD", isDirected: true);
        using var driver = GraphLesson.Open(AlgorithmKind.TopologicalSortBfs, TopologicalSortScene.Create, graph);
        var count = 0;
        for (; driver.IsEnabled("NextButton"); count++)
            driver.PressAndSettle("NextButton");
        Assert.Equal(37, count);
    }
}
