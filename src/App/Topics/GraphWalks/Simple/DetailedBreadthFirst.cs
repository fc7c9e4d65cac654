using Merovane.App.Topics.Graphs;

namespace Merovane.App.Topics.GraphWalks;

/// <summary>The steps of breadth-first search in other words than those of the lesson: one sentence for each that joins or leaves the queue.</summary>
public static class DetailedBreadthFirst
{
    public static IReadOnlyList<LocalizedMessage> Tell(Graph graph)
    {
        var sentences = new List<LocalizedMessage> { new("bfs_detailed_graph_traversal_start_from", NameOf(0)) };
        var queue = new Queue<int>();
        GraphWalk.BreadthFirst(graph, 0,
            visit =>
            {
                queue.Enqueue(visit.Vertex);
                sentences.Add(visit switch
                {
                    { From: null } => new("bfs_detailed_graph_traversal_let_visit_adj_vertices_of_a", NameOf(visit.Vertex)),
                    { Next: null } => new("bfs_detailed_graph_traversal_visit_last_neighbour", NameOf(visit.Vertex), NameOf(visit.From)),
                    _ => new("bfs_detailed_graph_traversal_visit_neighbour", NameOf(visit.Vertex), NameOf(visit.From), NameOf(visit.Next)),
                });
            },
            taken =>
            {
                queue.Dequeue();
                // Later the visit before has said already who comes next.
                if (taken.Next is { } next)
                    sentences.Add(taken.Vertex == 0 ? new LocalizedMessage("bfs_detailed_graph_traversal_vertex_is_adjacent_to", NameOf(next), NameOf(0)) : "");
                else
                    sentences.Add(new("bfs_detailed_graph_traversal_vertex_does_not_have", NameOf(taken.Vertex), queue.TryPeek(out var front)
                        ? TextLookup.Format("bfs_detailed_graph_traversal_remove_next_vertex", NameOf(front))
                        : TextLookup.Get("bfs_detailed_graph_traversal_finish")));
            });
        return sentences;

        string NameOf(int? vertex) => AppUtils.Bold(graph[vertex!.Value]);
    }
}
