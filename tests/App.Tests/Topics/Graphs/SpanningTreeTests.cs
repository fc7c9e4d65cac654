using Merovane.App.Topics.Graphs;

namespace Merovane.App.Tests.Topics.Graphs;

public sealed class SpanningTreeTests
{
    /// <summary>Few different weights give many ties, and few edges leave some graphs in parts.</summary>
    [Fact]
    public void Both_find_a_tree_as_light_as_the_best_of_all_sets_of_edges_that_join_everything()
    {
        var random = new Random(20);
        var (trees, forests) = (0, 0);
        foreach (var plain in RandomGraphs.Create(400, 6).Where(static graph => graph.Edges.Count <= 10))
        {
            var graph = plain with { Edges = [.. plain.Edges.Select(edge => edge with { Weight = random.Next(1, 5) })] };
            var (parts, weight) = FindBest(graph);
            var kruskal = Kruskal.FindTree(graph);
            Assert.Equal((parts, weight), (CountParts(graph, kruskal), WeightOf(kruskal)));
            var start = random.Next(graph.Count);
            var prim = Prim.FindTree(graph, start);
            if (parts == 1)
            {
                Assert.Equal((1, weight), (CountParts(graph, prim), WeightOf(prim)));
                trees++;
            }
            else
            {
                Assert.Equal(WeightOf(kruskal.Where(edge => IsInReach(graph, start, edge.From))), WeightOf(prim));
                forests++;
            }
        }
        Assert.True(trees > 50 && forests > 50);
    }

    [Fact]
    public void Prim_keeps_the_lightest_edge_to_each_vertex_and_takes_the_oldest_of_equal_ones()
    {
        Assert.Equal("A: AB1+0 AC3+0; AB. B: BC2-AC+0; BC.", Describe("AB1 BC2 AC3"));
        Assert.Equal("A: AB1+0 AC2+0; AB. B: BC2-AC; AC.", Describe("AB1 BC2 AC2"));
        // The graph names the edge the other way round, and the neighbours come by letter.
        Assert.Equal("A: AB5+0 AC5+0; AB. B: BD5+0; AC. C: CD4-BD+0; CD.", Describe("CA5 AB5 DC4 BD5"));
        // A lighter edge counts as new: AC, which is as heavy, has waited longer.
        Assert.Equal("A: AB1+0 AC3+0 AD9+0; AB. B: BD3-AD+0; AC. C: CD3-BD; BD.", Describe("AB1 AC3 AD9 BD3 CD3"));
        Assert.Equal("A:;", Describe("BC1", "ABC"));
        Assert.Equal("", Describe("", "A"));
    }

    /// <summary>Of equally heavy edges another one comes first when there are three edges than when there are four.</summary>
    [Theory]
    [InlineData("AB5 BC5 CD3", "CD+ BC+ AB+")]
    [InlineData("AB5 BC5 CD3 AD9", "CD+ AB+ BC+")]
    [InlineData("AB1 BC1 AC1 CD7", "AB+ BC+ AC- CD+")]
    [InlineData("AB2 CD1", "CD+ AB+")]
    public void Kruskal_takes_edges_by_weight_until_all_are_joined(string edges, string expected)
    {
        var log = new List<string>();
        var graph = Graph.Parse("ABCD", edges);
        var tree = Kruskal.FindTree(graph, edge => log.Add(graph[edge]), _ => log[^1] += "-", (_, _, _) => log[^1] += "+");
        Assert.Equal(expected, string.Join(' ', log));
        Assert.Equal(log.Where(static entry => entry.EndsWith('+')), tree.Select(edge => graph[edge] + "+"));
    }

    [Fact]
    public void Sets_agree_with_a_plain_list_of_group_numbers()
    {
        var random = new Random(20);
        for (var run = 0; run < 100; run++)
        {
            var groups = Enumerable.Range(0, 12).ToArray();
            var sets = new DisjointSets(groups.Length);
            for (var i = 0; i < 12; i++)
            {
                int first = random.Next(groups.Length), second = random.Next(groups.Length);
                sets = sets.Unite(first, second);
                groups = [.. groups.Select(group => group == groups[second] ? groups[first] : group)];
                Assert.All(Pairs(groups.Length), pair => Assert.Equal(groups[pair.A] == groups[pair.B], sets.AreUnited(pair.A, pair.B)));
                Assert.Equal(groups.Distinct().Count() == 1, sets.IsOneSet);
            }
        }
    }

    [Fact]
    public void A_union_compares_ranks_and_a_path_is_compressed_from_its_root_on()
    {
        var sets = new DisjointSets(9).Unite(0, 1).Unite(2, 3).Unite(0, 2);
        Assert.Equal([0, 0, 0, 2], sets.Parents.Take(4));
        sets = sets.Unite(5, 6).Unite(7, 8).Unite(5, 7);
        // Both ranks are 2: the second root goes below the first, and the path of D is compressed before.
        sets = sets.Unite(3, 5);
        Assert.Equal([0, 0, 0, 0, 4, 0, 5, 5, 7], sets.Parents);
        Assert.Equal([3, 0, 1, 0, 0, 2, 0, 1, 0], sets.Ranks);
        // The lower rank goes below, whichever element is named first.
        Assert.Equal(0, sets.Unite(4, 1).Parents[4]);

        var moved = new List<int>();
        Assert.Equal([0, 0, 0, 0, 4, 0, 5, 0, 0], sets.Compress(8, moved.Add).Parents);
        Assert.Equal([7, 8], moved);
    }

    private static string Describe(string edges, string letters = "ABCD")
    {
        var graph = Graph.Parse(edges.Contains('D') || edges == "" ? letters : letters[..Math.Min(3, letters.Length)], edges);
        var log = "";
        Prim.FindTree(graph, 0,
            (vertex, _) => log += $" {graph[vertex]}:",
            offer => log += $" {graph[offer.Edge]}{offer.Edge.Weight}"
                + (offer.Waiting is { } waiting ? $"-{graph[waiting]}" : "") + (offer.Place is { } place ? $"+{place}" : ""),
            _ => log += ";",
            edge => log += $" {graph[edge]}.");
        return log.Trim();
    }

    private static (int Parts, int Weight) FindBest(Graph graph) => Enumerable.Range(0, 1 << graph.Edges.Count)
        .Select(set => graph.Edges.Where((_, number) => (set & 1 << number) != 0).ToList())
        .Select(edges => (CountParts(graph, edges), WeightOf(edges))).Min();

    private static int CountParts(Graph graph, IReadOnlyList<GraphEdge> edges) =>
        Enumerable.Range(0, graph.Count).Count(vertex => !Enumerable.Range(0, vertex).Any(lower => IsInReach(graph with { Edges = edges }, lower, vertex)));

    private static bool IsInReach(Graph graph, int start, int vertex)
    {
        var isFound = false;
        GraphWalk.BreadthFirst(graph, start, visit => isFound |= visit.Vertex == vertex);
        return isFound;
    }

    private static int WeightOf(IEnumerable<GraphEdge> edges) => edges.Sum(static edge => edge.Weight);

    private static IEnumerable<(int A, int B)> Pairs(int count) =>
        from a in Enumerable.Range(0, count) from b in Enumerable.Range(0, count) select (a, b);
}
