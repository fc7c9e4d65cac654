namespace Merovane.App.Topics.Graphs;

/// <summary>
/// Visits each vertex that can be reached once, neighbours by letter. Both ways differ in one thing only:
/// where a vertex waits for its neighbours to have their turn, on a stack or in a queue.
/// </summary>
public static class GraphWalk
{
    public static void DepthFirst(Graph graph, int start, Action<WalkVisit> onVisit, Action<WalkTake>? onPop = null)
    {
        var visited = new HashSet<int> { start };
        var stack = new Stack<int>([start]);
        var last = start;
        onVisit(new WalkVisit(start, null, null, graph.FindNext(start, visited)));
        while (stack.TryPeek(out var top))
        {
            if (graph.FindNext(top, visited) is { } vertex)
            {
                visited.Add(vertex);
                stack.Push(vertex);
                onVisit(new WalkVisit(vertex, last, top, graph.FindNext(vertex, visited)));
                last = vertex;
            }
            else
            {
                stack.Pop();
                onPop?.Invoke(stack.TryPeek(out var below)
                    ? new WalkTake(top, below, graph.FindNext(below, visited))
                    : new WalkTake(top, null, null));
            }
        }
    }

    public static void BreadthFirst(Graph graph, int start, Action<WalkVisit> onVisit, Action<WalkTake>? onDequeue = null)
    {
        var visited = new HashSet<int> { start };
        var queue = new Queue<int>([start]);
        var last = start;
        onVisit(new WalkVisit(start, null, null, null));
        while (queue.TryDequeue(out var front))
        {
            var next = graph.FindNext(front, visited);
            onDequeue?.Invoke(new WalkTake(front, next is null && queue.Count == 0 ? null : front, next));
            while (next is { } vertex)
            {
                visited.Add(vertex);
                queue.Enqueue(vertex);
                next = graph.FindNext(front, visited);
                onVisit(new WalkVisit(vertex, last, front, next));
                last = vertex;
            }
        }
    }

    /// <summary>Whether every vertex can be reached from the first one.</summary>
    public static bool ReachesAll(Graph graph)
    {
        var count = 0;
        if (graph.Count > 0)
            BreadthFirst(graph, 0, _ => count++);
        return count == graph.Count;
    }

    private static int? FindNext(this Graph graph, int vertex, HashSet<int> visited) =>
        graph.NeighboursOf(vertex).Where(neighbour => !visited.Contains(neighbour)).OrderBy(graph.LetterOf).Cast<int?>().FirstOrDefault();
}
