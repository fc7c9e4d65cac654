using Merovane.App.Topics.Graphs;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.SpanningTrees;

/// <summary>The steps of Kruskal's algorithm: the forest tells whether the ends of the next edge are joined already.</summary>
public static class KruskalSteps
{
    public static void Write(GraphBoard board, SetForest forest, StepTable steps)
    {
        var graph = board.Graph;
        var taken = 0;

        Kruskal.FindTree(graph,
            onConsider: edge =>
            {
                steps.Add("kr_highlight_edge", [graph[edge]], board.Highlight(edge));
                steps.Add("kr_highlight_union_find_nodes", [graph[edge.From], graph[edge.To]], forest.Focus(edge.From, edge.To));
            },

            // The edge stays lit while this is said of it. The next one takes its place.
            onReject: edge => steps.Add("kr_edge_form_loop", [graph[edge]], forest.FocusOnAll()),

            onTake: (edge, root, below) =>
            {
                steps.Add("kr_add_edge_to_mst", [graph[edge]], Together(board.Highlight(null), board[edge].JoinTree()));
                // The tree that moves is hidden first: the later fade of a node wins.
                steps.Add(++taken == graph.Count - 1 ? "kr_union_operation_last" : "kr_union_operation", [graph[edge.From], graph[edge.To]],
                    Together(forest.FocusOnAll(), forest.Hang(below, root)));
            });
    }
}
