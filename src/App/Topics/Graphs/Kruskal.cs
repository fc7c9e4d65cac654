namespace Merovane.App.Topics.Graphs;

/// <summary>
/// Finds the lightest edges that join all vertices, and tells what it does: it takes the edges by weight and leaves out each
/// that would close a ring. What is not joined by any edge stays apart, and there are several trees.
/// </summary>
public static class Kruskal
{
    /// <param name="onConsider">The next edge by weight.</param>
    /// <param name="onReject">The same edge, if its ends are joined already.</param>
    /// <param name="onTake">Otherwise the edge, the root that stays one in the forest of its vertices, and the one below it now.</param>
    /// <returns>The edges of the tree in the order in which they joined it.</returns>
    public static IReadOnlyList<GraphEdge> FindTree(
        Graph graph,
        Action<GraphEdge>? onConsider = null,
        Action<GraphEdge>? onReject = null,
        Action<GraphEdge, int, int>? onTake = null)
    {
        var edges = graph.Edges.ToList();
        // The order of equally heavy edges decides which of several trees is found. A stable sort would find others.
        edges.Sort(static (one, other) => one.Weight.CompareTo(other.Weight));
        var sets = new DisjointSets(graph.Count);
        var tree = new List<GraphEdge>();
        foreach (var edge in edges.TakeWhile(_ => tree.Count < graph.Count - 1))
        {
            onConsider?.Invoke(edge);
            if (sets.AreUnited(edge.From, edge.To))
            {
                onReject?.Invoke(edge);
                continue;
            }
            tree.Add(edge);
            sets = sets.Unite(edge.From, edge.To, (root, below, _) => onTake?.Invoke(edge, root, below));
        }
        return tree;
    }
}
