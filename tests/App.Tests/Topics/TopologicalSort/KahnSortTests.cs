using Merovane.App.Tests.Topics.Graphs;
using Merovane.App.Topics.Graphs;
using Merovane.App.Topics.TopologicalSort;

namespace Merovane.App.Tests.Topics.TopologicalSort;

public class KahnSortTests
{
    [Fact]
    public void Each_vertex_stands_once_and_every_edge_points_forward()
    {
        foreach (var graph in RandomGraphs.CreateWithoutCycle(300, maxVertices: 6))
        {
            var order = GetOrder(graph);
            Assert.Equal(Enumerable.Range(0, graph.Count), order.Order());
            Assert.All(graph.Edges, edge => Assert.True(order.IndexOf(edge.From) < order.IndexOf(edge.To)));
        }
    }

    [Theory]
    [InlineData("ABCD", "AB AC BD CD", "A?[BC] B1 C1 B?[D] D1 C?[D] D2 D? counted +A -A[BC] B0 +B C0 +C . -B[D] D1 . -C[D] D0 +D . -D")]
    [InlineData("ABCD", "AC AB BD CD", "A?[CB] C1 B1 B?[D] D1 C?[D] D2 D? counted +A -A[CB] C0 +C B0 +B . -C[D] D1 . -B[D] D0 +D . -D")]
    [InlineData("BA", "", "B? A? counted +B +A -B -A")]
    [InlineData("ABC", "BC CB", "A? B?[C] C1 C?[B] B1 counted +A -A")]
    public void Events_come_in_the_order_of_the_lists(string letters, string edges, string expected)
    {
        var graph = Graph.Parse(letters, edges, isDirected: true);
        var events = "";
        KahnSort.Run(graph,
            onInspect: vertex => events += $" {graph[vertex]}?",
            onNeighbours: (_, neighbours) => events += $"[{string.Concat(neighbours.Select(graph.LetterOf))}]",
            onCountUp: (vertex, count) => events += $" {graph[vertex]}{count}",
            onCounted: () => events += " counted",
            onEnqueue: vertex => events += $" +{graph[vertex]}",
            onDequeue: vertex => events += $" -{graph[vertex]}",
            onCountDown: (vertex, count) => events += $" {graph[vertex]}{count}",
            onNeighboursDone: () => events += " .");
        Assert.Equal(expected, events.Trim());
    }

    [Fact]
    public void Examples_have_no_cycle_and_nothing_follows_their_last_vertex() => Assert.All(ExampleGraphs.TopologicalSort, static example =>
    {
        var graph = example.Graph;
        Assert.InRange(graph.Count, 2, 6);
        Assert.Equal(graph.Count, GetOrder(graph).Count);
        Assert.Empty(graph.EdgesOf(graph.Count - 1));
    });

    private static List<int> GetOrder(Graph graph)
    {
        var order = new List<int>();
        KahnSort.Run(graph, _ => { }, (_, _) => { }, (_, _) => { }, () => { }, _ => { }, order.Add, (_, _) => { }, () => { });
        return order;
    }
}
