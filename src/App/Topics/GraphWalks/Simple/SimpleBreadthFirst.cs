using Merovane.App.Topics.Graphs;

namespace Merovane.App.Topics.GraphWalks;

/// <summary>Breadth-first search in one sentence a vertex. Those that are found from the same one share a sentence.</summary>
public static class SimpleBreadthFirst
{
    public static IReadOnlyList<LocalizedMessage> Tell(Graph graph)
    {
        var visits = new List<WalkVisit>();
        GraphWalk.BreadthFirst(graph, 0, visits.Add);
        var sentences = new List<LocalizedMessage> { new("graph_traversal_start_from", NameOf(graph, 0)) };
        // They leave the queue without having anybody join it; the next sentence says so.
        var deadEnds = new List<string>();
        foreach (var vertex in visits.Select(static visit => visit.Vertex))
        {
            var name = NameOf(graph, vertex);
            var found = visits.Where(visit => visit.From == vertex).Select(visit => NameOf(graph, visit.Vertex)).ToList();
            if (found.Count == 0)
            {
                deadEnds.Add(name);
                continue;
            }
            LocalizedMessage sentence = found.Count == 1 ? new("bfs_algorithm_one_adj_vertex", name, found[0]) : new("bfs_algorithm_several_adj_vertex", TextList.JoinWithConjunction(found), name);
            if (deadEnds.Count > 0)
                sentence = new(deadEnds.Count == 1 ? "bfs_algorithm_one_without_adj_vertex" : "bfs_algorithm_several_without_adj_vertex", TextList.JoinWithConjunction(deadEnds), sentence.BuildMessage());
            sentences.AddRange(Enumerable.Repeat(sentence, found.Count));
            deadEnds.Clear();
        }
        var finish = $"bfs_algorithm_finish_traversal_with_{(deadEnds.Count == 1 ? "one_vertex" : "several_vertices")}_without_adj_vertices";
        return [.. sentences, new(finish, TextList.JoinWithConjunction(deadEnds), TextLookup.Get("bfs_algorithm_finish_traversal"))];
    }

    /// <summary>How the walk begins: whose neighbours have their turn one after another.</summary>
    public static string Explain(Graph graph)
    {
        var neighbours = graph.NeighboursOf(0).Order().Select(vertex => NameOf(graph, vertex)).ToList();
        return TextLookup.Format($"bfs_algorithm_explanation_{neighbours.Count}_adj_vertices",
            [TextLookup.Get("bfs_algorithm_explanation_base"), NameOf(graph, 0), TextList.JoinWithConjunction(neighbours), .. neighbours]);
    }

    private static string NameOf(Graph graph, int vertex) => AppUtils.Bold(graph[vertex]);
}
