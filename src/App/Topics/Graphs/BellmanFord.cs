namespace Merovane.App.Topics.Graphs;

/// <summary>
/// Finds shortest paths in a directed graph whose weights may be negative, and tells what it does. It checks all edges in
/// their order, again and again: after each pass all paths are certain that have one edge more.
/// </summary>
public static class BellmanFord
{
    /// <param name="countsLastCheck">Whether the check that reveals a negative cycle still changes what is known, before the cycle is read from it.</param>
    /// <param name="onPass">The number of the pass, the first is 1. That with the number of vertices is needed only to look for a negative cycle.</param>
    /// <param name="onPassEnd">The same number, and whether the pass has found a shorter path. A pass that meets a negative cycle has no end.</param>
    /// <returns>
    /// The vertices on the path, start and end too, or those of a negative cycle in the direction of its edges;
    /// neither if the end cannot be reached.
    /// </returns>
    public static (IReadOnlyList<int> Path, IReadOnlyList<int> NegativeCycle) FindPath(
        Graph graph,
        int start,
        int end,
        bool countsLastCheck = false,
        Action<int>? onPass = null,
        Action<EdgeCheck>? onCheck = null,
        Action<int, bool>? onPassEnd = null)
    {
        var known = new KnownPaths(graph.Count, start);
        var isChanged = true;
        for (var pass = 1; pass <= graph.Count && isChanged; pass++)
        {
            onPass?.Invoke(pass);
            isChanged = false;
            foreach (var edge in graph.Edges)
            {
                // No path has as many edges as there are vertices, so this one leads around a cycle that makes it ever shorter.
                var isCycleFound = pass == graph.Count && known.IsShorter(edge);
                var cycle = isCycleFound && !countsLastCheck ? known.FindCycleBefore(edge.To) : [];
                var check = known.Check(edge);
                onCheck?.Invoke(check);
                if (isCycleFound)
                    return ([], cycle.Count > 0 ? cycle : known.FindCycleBefore(edge.To));
                isChanged |= check.IsShorter;
            }
            onPassEnd?.Invoke(pass, isChanged);
        }
        return (known.PathTo(end), []);
    }
}
