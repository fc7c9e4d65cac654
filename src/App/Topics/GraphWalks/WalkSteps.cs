using Merovane.App.Topics.Graphs;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.GraphWalks;

/// <summary>
/// The steps of both walks. After each visit and whenever a vertex leaves its stack or queue, the matrix shows
/// where the next vertex comes from.
/// </summary>
public sealed class WalkSteps(GraphBoard board, AdjacencyMatrix matrix, WalkedPath path, StepTable steps)
{
    private const float RestOfBox = 0.125f;

    private readonly Graph graph = board.Graph;

    public void WriteDepthFirst(StackDs stack)
    {
        GraphWalk.DepthFirst(graph, 0,
            visit => Add(visit.Next is null ? "dfs_detailed_vertex_does_not_have_adj_vertex" : "dfs_detailed_vertex_has_adj_vertex",
                [visit.Vertex, visit.Next],
                Visit(visit, letter => stack.Push(letter).Then(Nothing.After(stack, RestOfBox)), row: visit.Vertex)),

            pop => Add(
                pop switch
                {
                    { Current: null } => "dfs_detailed_traversal_finished",
                    { Next: null } => "dfs_pop_vertex_no_neighbour",
                    _ => "dfs_pop_vertex_with_neighbour",
                },
                [pop.Current, pop.Vertex, pop.Next],
                stack.Pop().Then(matrix.Read(pop.Current, pop.Next))));
    }

    public void WriteBreadthFirst(QueueDs queue)
    {
        var visited = 0;
        GraphWalk.BreadthFirst(graph, 0,
            visit =>
            {
                visited++;
                Add(
                    visit switch
                    {
                        { From: null } => "bfs_message_first_visit",
                        { Next: null } => "bfs_message_visit_no_adjacent",
                        _ => "bfs_message_visit",
                    },
                    [visit.Vertex, visit.From, visit.Next],
                    Visit(visit, queue.Enqueue, row: visit.From));
            },

            taken => Add(
                taken switch
                {
                    { Current: null } when visited == graph.Count => "bfs_message_complete",
                    { Next: null } => "bfs_message_dequeue_no_adjacent",
                    _ => visited == 1 ? "bfs_message_first_dequeue" : "bfs_message_dequeue",
                },
                visited == 1 ? [taken.Next, taken.Vertex] : [taken.Vertex, taken.Next],
                queue.Dequeue(next: InTurn(
                    matrix.Read(taken.Vertex, taken.Next),
                    taken.Current is null ? matrix.Read(null, null) : Nothing))));
    }

    /// <param name="add">Puts the letter of the vertex on the stack or into the queue.</param>
    /// <param name="row">The row of the matrix in which the next neighbour is sought.</param>
    private Animation Visit(WalkVisit visit, Func<string, Animation> add, int? row) => InTurn(
        path.GoTo(board[visit.Vertex]),
        add(graph[visit.Vertex]),
        Together(matrix.Visit(visit.Vertex), matrix.Read(row, visit.Next)));

    /// <param name="vertices">Who is named in the text; there may be fewer than the walk knows of.</param>
    private void Add(string key, int?[] vertices, Animation play) =>
        steps.Add(key, [.. vertices.OfType<int>().Select(vertex => graph[vertex])], play);
}
