using Merovane.App.Topics.Graphs;

namespace Merovane.App.Topics.TopologicalSort;

/// <summary>
/// Kahn's algorithm: a vertex comes into the order as soon as no edge leads to it any more.
/// Vertices and neighbours are taken in the order in which the graph lists them.
/// </summary>
public static class KahnSort
{
    /// <param name="onInspect">A vertex whose edges are counted next.</param>
    /// <param name="onNeighbours">A vertex and where its edges lead; only if there are any.</param>
    /// <param name="onCountUp">A neighbour, and how many edges to it have been counted.</param>
    /// <param name="onCountDown">A neighbour, and how many edges to it are left.</param>
    /// <param name="onNeighboursDone">All neighbours of the vertex that left the queue have been counted down.</param>
    public static void Run(
        Graph graph,
        Action<int> onInspect,
        Action<int, IReadOnlyList<int>> onNeighbours,
        Action<int, int> onCountUp,
        Action onCounted,
        Action<int> onEnqueue,
        Action<int> onDequeue,
        Action<int, int> onCountDown,
        Action onNeighboursDone)
    {
        var inDegrees = new int[graph.Count];
        for (var vertex = 0; vertex < graph.Count; vertex++)
        {
            onInspect(vertex);
            foreach (var neighbour in TakeNeighbours(vertex))
                onCountUp(neighbour, ++inDegrees[neighbour]);
        }
        onCounted();

        var queue = new Queue<int>();
        for (var vertex = 0; vertex < graph.Count; vertex++)
            EnqueueIfFree(vertex);
        while (queue.TryDequeue(out var vertex))
        {
            onDequeue(vertex);
            var neighbours = TakeNeighbours(vertex);
            foreach (var neighbour in neighbours)
            {
                onCountDown(neighbour, --inDegrees[neighbour]);
                EnqueueIfFree(neighbour);
            }
            if (neighbours.Count > 0)
                onNeighboursDone();
        }

        IReadOnlyList<int> TakeNeighbours(int vertex)
        {
            var neighbours = graph.NeighboursOf(vertex).ToArray();
            if (neighbours.Length > 0)
                onNeighbours(vertex, neighbours);
            return neighbours;
        }

        void EnqueueIfFree(int vertex)
        {
            if (inDegrees[vertex] > 0)
                return;
            queue.Enqueue(vertex);
            onEnqueue(vertex);
        }
    }
}
