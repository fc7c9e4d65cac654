using Merovane.App.Topics.Graphs;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.SpanningTrees;

/// <summary>The steps of Prim's algorithm: the edges of a vertex go into the queue, then the lightest one leaves it and brings the next vertex.</summary>
public static class PrimSteps
{
    private const float MarkTime = 0.2f;

    private static readonly NodeLook Done = NodeLook.Plain with { Badge = Badge.Settled };

    public static void Write(GraphBoard board, EdgeQueue queue, StepTable steps)
    {
        const int start = 0;
        var graph = board.Graph;

        var tree = Prim.FindTree(graph, start,
            onVisit: (vertex, edges) =>
            {
                if (vertex == start)
                    steps.Add("mst_lets_start_with_vertex", [Name(vertex)], board.Flag(vertex));

                var neighbours = edges.Select(static edge => edge.To).ToList();
                var names = TextList.JoinWithConjunction([.. neighbours.Select(neighbour => Name(neighbour))], isBold: neighbours.Count > 1);
                steps.Add(neighbours.Count switch
                {
                    0 => "mst_vertex_has_no_neighbour",
                    1 => "mst_vertex_has_one_neighbour",
                    _ => vertex == start ? "mst_vertex_has_neighbours" : "mst_vertex_has_neighbours_first",
                }, [Name(vertex), names], board.Focus(
                    other => other == vertex || neighbours.Contains(other),
                    edge => edge.Touches(vertex) && neighbours.Contains(edge.OtherEndThan(vertex))));

                if (vertex == start)
                    steps.Add("mst_introduce_p_queue", queue.FadeTo(1, MarkTime));
            },

            onOffer: offer =>
            {
                var edge = offer.Edge;
                steps.Add("mst_select_edge", [Name(edge.From), Name(edge.To), edge.Weight], board.Highlight(graph.Find(edge.From, edge.To)));

                if (offer.Waiting is not { } waiting)
                    steps.Add("mst_put_edge_into_p_queue", [NameOf(edge)], queue.Insert(edge, NameOf(edge), offer.Place!.Value));
                else if (offer.Place is not { } place)
                    steps.Add("mst_shorter_edge_is_in_p_queue", [NameOf(waiting), NameOf(edge), Name(edge.To)], queue.Shake(waiting));
                else
                {
                    steps.Add("mst_shorter_edge_is_found", [NameOf(edge), edge.Weight, NameOf(waiting), waiting.Weight, Name(edge.To)], Nothing);
                    steps.Add("mst_replace_with", [NameOf(waiting), NameOf(edge)], queue.Remove(waiting).Then(queue.Insert(edge, NameOf(edge), place)));
                }
            },

            onLeave: vertex => steps.Add("mst_mark_current_vertex", [Name(vertex)], Together(
                board[vertex].ChangeLook(Done, MarkTime), queue.Legend.FadeTo(1, MarkTime),
                board.FocusOnAll(), board.Flag(null), board.Highlight(null))),

            onTake: edge =>
            {
                steps.Add("mst_dequeue", [NameOf(edge)], queue.Remove(edge).Then(board[graph.Find(edge.From, edge.To)!].JoinTree()));
                steps.Add("mst_start_inspecting", [Name(edge.To), Name(edge.From)], board.Flag(edge.To));
            });

        if (tree.Count == graph.Count - 1)
            steps.Add("mst_finish", Together(
                [.. Enumerable.Range(0, graph.Count).Select(vertex => board[vertex].ChangeLook(NodeLook.Plain, MarkTime)),
                board.Flag(null), queue.FadeTo(0, MarkTime)]));

        string Name(params int[] vertices) => string.Concat(vertices.Select(graph.LetterOf));

        string NameOf(GraphEdge edge) => Name(edge.From, edge.To);
    }
}
