using Merovane.App.Topics.Graphs;

namespace Merovane.App.Tests.Topics.Graphs;

public class GraphWalkTests
{
    [Fact]
    public void Walks_visit_what_a_second_way_finds()
    {
        foreach (var graph in RandomGraphs.Create(300))
        {
            foreach (var start in Enumerable.Range(0, graph.Count))
            {
                Assert.Equal(SearchDeep(graph, start, []), GetVisits(GraphWalk.DepthFirst, graph, start));

                var distances = GetDistances(graph, start);
                var visits = GetVisits(GraphWalk.BreadthFirst, graph, start);
                Assert.Equal(distances.Keys.Order(), visits.Order());
                Assert.Equal(distances.Values.Order(), visits.Select(vertex => distances[vertex]));
            }
            Assert.Equal(GetDistances(graph, 0).Count == graph.Count, GraphWalk.ReachesAll(graph));
        }
        Assert.True(GraphWalk.ReachesAll(new Graph("", [])));
    }

    [Fact]
    public void Neighbours_are_taken_by_letter_and_along_arrows_only()
    {
        var graph = Graph.Parse("CABD", "CD CB AC CA DA", isDirected: true);

        Assert.Equal("CABD", GetLetters(GraphWalk.BreadthFirst, graph));
        Assert.Equal("CABD", GetLetters(GraphWalk.DepthFirst, graph));
        Assert.Equal("CAB", GetLetters(GraphWalk.BreadthFirst, Graph.Parse("CABD", "CB CA DA", isDirected: true)));
    }

    [Fact]
    public void Depth_first_tells_what_comes_next() => Assert.Equal(
        """
        visit A -- B | visit B AA D | visit D BB - | pop D B E | visit E DB - | pop E B F | visit F EB H | visit H FF -
        pop H F - | pop F B - | pop B A C | visit C HA G | visit G CC I | visit I GG - | pop I G - | pop G C - | pop C A - | pop A - -
        """.Replace("\n", " | "),
        Tell(GraphWalk.DepthFirst, "pop", Graph.Parse("ABCDEFGHI", "AB AC BD BE BF CG FH GI")));

    [Fact]
    public void Breadth_first_tells_what_comes_next() => Assert.Equal(
        """
        visit A -- - | take A A B | visit B AA E | visit E BA - | take B B C | visit C EB - | take E E F | visit F CE -
        take C C D | visit D FC - | take F F - | take D - -
        """.Replace("\n", " | "),
        Tell(GraphWalk.BreadthFirst, "take", Graph.Parse("ABCDEF", "AB AE BC CD EF")));

    private delegate void Walk(Graph graph, int start, Action<WalkVisit> onVisit, Action<WalkTake>? onTake = null);

    private static List<int> GetVisits(Walk walk, Graph graph, int start)
    {
        var visits = new List<int>();
        walk(graph, start, visit => visits.Add(visit.Vertex));
        return visits;
    }

    private static string GetLetters(Walk walk, Graph graph) => string.Concat(GetVisits(walk, graph, 0).Select(graph.LetterOf));

    private static string Tell(Walk walk, string take, Graph graph)
    {
        var events = new List<string>();
        walk(graph, 0,
            visit => events.Add($"visit {Name(visit.Vertex)} {Name(visit.Last)}{Name(visit.From)} {Name(visit.Next)}"),
            taken => events.Add($"{take} {Name(taken.Vertex)} {Name(taken.Current)} {Name(taken.Next)}"));
        return string.Join(" | ", events);

        char Name(int? vertex) => vertex is { } known ? graph.LetterOf(known) : '-';
    }

    private static List<int> SearchDeep(Graph graph, int vertex, List<int> visits)
    {
        visits.Add(vertex);
        for (var other = 0; other < graph.Count; other++)
        {
            if (graph.Find(vertex, other) is not null && !visits.Contains(other))
                SearchDeep(graph, other, visits);
        }
        return visits;
    }

    // The set of reached vertices grows by all its neighbours at once.
    private static Dictionary<int, int> GetDistances(Graph graph, int start)
    {
        var distances = new Dictionary<int, int> { [start] = 0 };
        for (var distance = 1; distance < graph.Count; distance++)
        {
            foreach (var edge in graph.Edges)
            {
                var (from, to) = (distances.GetValueOrDefault(edge.From, distance), distances.GetValueOrDefault(edge.To, distance));
                if (from < distance && to == distance)
                    distances[edge.To] = distance;
                else if (to < distance && from == distance)
                    distances[edge.From] = distance;
            }
        }
        return distances;
    }
}
