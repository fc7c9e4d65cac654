using Merovane.App.Topics.GraphConstructor;

namespace Merovane.App.Tests.Topics.GraphConstructor;

public sealed class TagTests
{
    [Fact]
    public void Weights_of_edges_that_cross_can_all_be_read()
    {
        using var driver = new AppDriver();
        driver.Open(AlgorithmKind.GraphConstructor);
        var graph = driver.World.Root.Find<GraphComponentManager>()!;
        graph.Type = ConstructorAlgoType.Mst;
        foreach (var place in (Vector2[])[(400, 200), (700, 200), (700, 480), (400, 480)])
            graph.AddVertex(Stage.ToWorld(place));
        foreach (var (start, end) in ((int, int)[])[(0, 1), (1, 2), (2, 3), (3, 0), (0, 2), (1, 3)])
            graph.Weigh(graph.AddEdge(graph.Vertices[start], graph.Vertices[end]), -99);
        driver.Settle();
        foreach (var edge in graph.Edges)
            Assert.DoesNotContain(graph.Edges, other => other != edge && other.Crosses(edge.Link.Tag.StageBounds));

        // Where nothing is in the way a weight stands in the middle.
        graph.TakeAway(graph.Edges[^1]);
        driver.Settle();
        Assert.All(graph.Edges, static edge => Assert.Equal(0, edge.Link.Tag.Shift));
    }
}
