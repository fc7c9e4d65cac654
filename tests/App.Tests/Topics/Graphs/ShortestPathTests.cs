using Merovane.App.Topics.Graphs;

namespace Merovane.App.Tests.Topics.Graphs;

public sealed class ShortestPathTests
{
    private const string Letters = "ABCDEFGHIJKL";

    [Fact]
    public void Dijkstra_finds_the_best_of_all_paths() => ForRandomGraphs(1, 9, (graph, start, end) =>
    {
        var path = Dijkstra.FindPath(graph, start, end);
        AssertIsShortest(graph, start, end, path);
    });

    /// <summary>A negative cycle is named exactly when the start can reach one, for then no path is the shortest.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Bellman_Ford_finds_the_best_of_all_paths_or_a_negative_cycle(bool countsLastCheck)
    {
        var cycles = 0;
        ForRandomGraphs(-3, 9, (graph, start, end) =>
        {
            var (path, cycle) = BellmanFord.FindPath(graph, start, end, countsLastCheck);
            if (AllPaths.LeadToNegativeCycle(graph, start))
            {
                Assert.Empty(path);
                Assert.Equal(cycle.Distinct(), cycle);
                Assert.True(AllPaths.LengthOf(graph, [.. cycle, cycle[0]]) < 0);
                cycles++;
            }
            else
            {
                Assert.Empty(cycle);
                AssertIsShortest(graph, start, end, path);
            }
        });
        Assert.InRange(cycles, 100, 900);
    }

    [Theory]
    [InlineData("AD2 AC2 AB2", "ABCD")] // neighbours come by letter
    [InlineData("AB3 AC1 AD3 CB2", "ACBD")] // an equally long way changes nothing
    [InlineData("AB4 AC1 AD3 CB2", "ACDB")] // a smaller distance is a new one
    public void Of_equally_near_vertices_the_first_to_be_so_near_is_taken(string edges, string expected)
    {
        var order = "";
        Dijkstra.FindPath(Graph.Parse("ABCD", edges, isDirected: true), 0, 0, onTake: (vertex, _) => order += Letters[vertex]);
        Assert.Equal(expected, order);
    }

    private static void AssertIsShortest(Graph graph, int start, int end, IReadOnlyList<int> path)
    {
        if (AllPaths.FindShortest(graph, start, end) is { } expected)
        {
            Assert.Equal((start, end), (path[0], path[^1]));
            Assert.Equal(expected, AllPaths.LengthOf(graph, path));
        }
        else
            Assert.Empty(path);
    }

    /// <summary>Small weights give many ties, and few edges leave some vertices out of reach.</summary>
    private static void ForRandomGraphs(int minWeight, int maxWeight, Action<Graph, int, int> test)
    {
        var random = new Random(19);
        for (var i = 0; i < 1000; i++)
        {
            var count = random.Next(2, 8);
            var density = random.NextDouble();
            var edges =
                from a in Enumerable.Range(0, count)
                from b in Enumerable.Range(0, count)
                where a != b && random.NextDouble() < density
                select new GraphEdge(a, b, random.Next(minWeight, maxWeight + 1));
            test(new Graph(Letters[..count], [.. edges], IsDirected: true), random.Next(count), random.Next(count));
        }
    }
}
