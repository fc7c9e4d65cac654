namespace Merovane.App.Topics.Graphs;

/// <summary>
/// Finds shortest paths in a directed graph without negative weights, and tells what it does. It always goes on from the
/// vertex that is nearest to the start: no way around can be shorter, so the path to that vertex is certain.
/// </summary>
public static class Dijkstra
{
    /// <param name="onTake">A vertex whose path is certain now, and those of its neighbours whose paths are not, by letter.</param>
    /// <param name="onCheck">The edge to one of these neighbours.</param>
    /// <param name="onLeave">The same vertex, and the one that is taken next.</param>
    /// <returns>The vertices on the path, start and end too; none if there is no path.</returns>
    public static IReadOnlyList<int> FindPath(
        Graph graph,
        int start,
        int end,
        Action<int, IReadOnlyList<int>>? onTake = null,
        Action<EdgeCheck>? onCheck = null,
        Action<int, int?>? onLeave = null)
    {
        if (graph.Edges.Any(static edge => edge.Weight < 1))
            throw new ArgumentException("Weight must be positive.");
        var known = new KnownPaths(graph.Count, start);
        var taken = new HashSet<int>();
        // Each stands where it got its distance, so that of equally near ones the first is taken.
        List<int> waiting = [start];
        for (int? next = start; next is { } vertex;)
        {
            waiting.Remove(vertex);
            taken.Add(vertex);
            var edges = graph.EdgesOf(vertex).Where(edge => !taken.Contains(edge.To)).OrderBy(edge => graph.LetterOf(edge.To)).ToList();
            onTake?.Invoke(vertex, [.. edges.Select(static edge => edge.To)]);
            foreach (var edge in edges)
            {
                var check = known.Check(edge);
                if (check.IsShorter)
                {
                    waiting.Remove(edge.To);
                    waiting.Add(edge.To);
                }
                onCheck?.Invoke(check);
            }
            next = waiting.Count > 0 ? waiting.MinBy(known.DistanceTo) : null;
            onLeave?.Invoke(vertex, next);
        }
        return known.PathTo(end);
    }
}
