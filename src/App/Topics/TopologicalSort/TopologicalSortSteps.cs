using Merovane.App.Topics.Graphs;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.TopologicalSort;

/// <summary>The steps of topological sort: the edges are counted, then the order grows out of the queue and is drawn through the graph.</summary>
public sealed class TopologicalSortSteps(GraphBoard board, InDegrees inDegrees, QueueDs queue, OrderStrip strip, WalkedPath path)
{
    private const float FadeTime = 0.2f;
    private const float StripSpeed = 0.75f;

    private readonly Graph graph = board.Graph;

    public void Write(StepTable steps)
    {
        var order = new List<int>();
        steps.Add("top_sort_bfs_show_in_degrees", inDegrees.Show());
        KahnSort.Run(graph,
            onInspect: vertex => steps.Add(
                vertex == 0 ? "top_sort_bfs_inspect_vertex_first"
                : HasNeighbours(vertex) ? "top_sort_bfs_inspect_vertex"
                : "top_sort_bfs_inspect_vertex_no_neighbours",
                [graph[vertex]],
                Together(board.FocusOnAll(), board.Flag(vertex))),

            onNeighbours: (vertex, neighbours) => steps.Add("top_sort_bfs_highlight_neighbours",
                [graph[vertex], TextList.JoinWithCommas(neighbours.Select(neighbour => graph[neighbour]))],
                board.Focus(other => other == vertex || neighbours.Contains(other), edge => edge.From == vertex)),

            onCountUp: (vertex, count) => steps.Add("top_sort_bfs_increment_in_degree", [graph[vertex], count],
                inDegrees.CountUp(vertex, count)),

            onCounted: () => steps.Add("top_sort_bfs_show_queue",
                Together(queue.FadeTo(1, FadeTime), board.Flag(null))),

            onEnqueue: vertex => steps.Add(
                order.Count == 0 ? "top_sort_bfs_enqueue_vertex" : "top_sort_bfs_enqueue_vertex_after_decrement",
                [graph[vertex]],
                queue.Enqueue(graph[vertex])),

            onDequeue: vertex =>
            {
                order.Add(vertex);
                steps.Add(HasNeighbours(vertex) ? "top_sort_bfs_dequeue_vertex" : "top_sort_bfs_dequeue_vertex_no_neighbours",
                    [graph[vertex]],
                    queue.Dequeue(next: Together(board.Flag(vertex), strip.Add(graph.LetterOf(vertex)))));
            },

            onCountDown: (vertex, count) => steps.Add(
                count > 0 ? "top_sort_bfs_decrement_in_degree" : "top_sort_bfs_decrement_in_degree_to_zero",
                [graph[vertex], count],
                inDegrees.CountDown(vertex, count)),

            onNeighboursDone: () => steps.Add("top_sort_bfs_after_neighbours_processed", [graph[order[^1]]], board.FocusOnAll()));

        steps.Add("top_sort_bfs_algorithm_finished", Together(
            board.Flag(null), inDegrees.Hide(), queue.FadeTo(0, FadeTime),
            done => strip.MoveTo(strip.Position with { Y = queue.Position.Y }, StripSpeed)(done)));
        steps.Add("top_sort_bfs_draw_path", board.Focus(static _ => true, static _ => false));
        foreach (var vertex in order)
            steps.Add(path.GoTo(board[vertex]));
    }

    private bool HasNeighbours(int vertex) => graph.NeighboursOf(vertex).Any();
}
