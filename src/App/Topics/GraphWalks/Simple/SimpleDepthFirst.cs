using Merovane.App.Topics.Graphs;

namespace Merovane.App.Topics.GraphWalks;

/// <summary>Depth-first search in one sentence a vertex. Each tells where the next step leads.</summary>
public static class SimpleDepthFirst
{
    public static IReadOnlyList<LocalizedMessage> Tell(Graph graph)
    {
        var sentences = new List<LocalizedMessage>();
        var last = 0;
        GraphWalk.DepthFirst(graph, 0, visit =>
        {
            sentences.Add(visit switch
            {
                { From: null } => new("graph_traversal_start_from", NameOf(visit.Vertex)),
                _ when visit.From == visit.Last => new("dfs_graph_traversal_vertex_is_adjacent_to", NameOf(visit.Vertex), NameOf(visit.From)),
                _ => new("dfs_graph_traversal_no_adjacent_vertex", NameOf(visit.Last), NameOf(visit.From), NameOf(visit.Vertex)),
            });
            last = visit.Vertex;
        });
        return [.. sentences, new("graph_traversal_finished", NameOf(last))];

        string NameOf(int? vertex) => AppUtils.Bold(graph[vertex!.Value]);
    }
}
