using Merovane.App.Topics.Graphs;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.SpanningTrees;

/// <summary>The steps of Prim's algorithm: the edges of a vertex go into the queue, then the lightest one leaves it and brings the next vertex.</summary>
public static class PrimSteps
{
    private const float FadeTime = 0.2f;

    public static void Write(GraphBoard board, EdgeQueue queue, StepTable steps)
    {
        const int start = 0;
        var graph = board.Graph;

        var tree = Prim.FindTree(graph, start,
            onVisit: (vertex, edges) =>
            {
                if (vertex == start)
                    steps.Add("mst_lets_start_with_vertex", [graph[vertex]], board.Flag(vertex));

                var neighbours = edges.Select(static edge => edge.To).ToList();
                var names = TextList.JoinWithConjunction([.. neighbours.Select(neighbour => graph[neighbour])], isBold: neighbours.Count > 1);
                steps.Add(neighbours.Count switch
                {
                    0 => "mst_vertex_has_no_neighbour",
                    1 => "mst_vertex_has_one_neighbour",
                    _ => vertex == start ? "mst_vertex_has_neighbours" : "mst_vertex_has_neighbours_first",
                }, [graph[vertex], names], board.Focus(
                    other => other == vertex || neighbours.Contains(other),
                    edge => edge.Touches(vertex) && neighbours.Contains(edge.OtherEndThan(vertex))));

                if (vertex == start)
                    steps.Add("mst_introduce_p_queue", queue.FadeTo(1, FadeTime));
            },

            onOffer: offer =>
            {
                var edge = offer.Edge;
                steps.Add("mst_select_edge", [graph[edge.From], graph[edge.To], edge.Weight], board.Highlight(graph.Find(edge.From, edge.To)));

                if (offer.Waiting is not { } waiting)
                    steps.Add("mst_put_edge_into_p_queue", [graph[edge]], queue.Insert(edge, graph[edge], offer.Place!.Value));
                else if (offer.Place is not { } place)
                    steps.Add("mst_shorter_edge_is_in_p_queue", [graph[waiting], graph[edge], graph[edge.To]], queue.Shake(waiting));
                else
                {
                    steps.Add("mst_shorter_edge_is_found", [graph[edge], edge.Weight, graph[waiting], waiting.Weight, graph[edge.To]], Nothing);
                    steps.Add("mst_replace_with", [graph[waiting], graph[edge]], queue.Remove(waiting).Then(queue.Insert(edge, graph[edge], place)));
                }
            },

            onLeave: vertex => steps.Add("mst_mark_current_vertex", [graph[vertex]], Together(
                board.MarkDone(vertex), board.FocusOnAll(), board.Flag(null), board.Highlight(null))),

            onTake: edge =>
            {
                steps.Add("mst_dequeue", [graph[edge]], queue.Remove(edge).Then(board[graph.Find(edge.From, edge.To)!].JoinTree()));
                steps.Add("mst_start_inspecting", [graph[edge.To], graph[edge.From]], board.Flag(edge.To));
            });

        if (tree.Count == graph.Count - 1)
            steps.Add("mst_finish", Together(board.RemoveMarks(), board.Flag(null), queue.FadeTo(0, FadeTime)));
    }
}
