namespace Merovane.App.Topics.Graphs;

/// <summary>
/// Finds the lightest edges that join all vertices, and tells what it does: a tree grows from the start, always by the
/// lightest edge that leads out of it. Each edge begins at its end in the tree, however the graph names it.
/// </summary>
public static class Prim
{
    /// <param name="onVisit">A vertex that has joined the tree, and the edges from it to vertices outside, by letter. The one that completes the tree has none and is not told.</param>
    /// <param name="onOffer">One of these edges may wait for its turn.</param>
    /// <param name="onLeave">The same vertex.</param>
    /// <param name="onTake">The lightest edge that waits joins the tree.</param>
    /// <returns>The edges of the tree in the order in which they joined it. What is out of reach of the start is left out.</returns>
    public static IReadOnlyList<GraphEdge> FindTree(
        Graph graph,
        int start = 0,
        Action<int, IReadOnlyList<GraphEdge>>? onVisit = null,
        Action<EdgeOffer>? onOffer = null,
        Action<int>? onLeave = null,
        Action<GraphEdge>? onTake = null)
    {
        var tree = new List<GraphEdge>();
        var reached = new HashSet<int> { start };
        // The lightest stands last; of equally heavy edges the one that came first does.
        var queue = new List<GraphEdge>();
        while (tree.Count < graph.Count - 1)
        {
            var vertex = tree.Count > 0 ? tree[^1].To : start;
            var edges = graph.EdgesOf(vertex).Select(edge => new GraphEdge(vertex, edge.OtherEndThan(vertex), edge.Weight))
                .Where(edge => !reached.Contains(edge.To)).OrderBy(edge => graph.LetterOf(edge.To)).ToList();
            onVisit?.Invoke(vertex, edges);
            foreach (var edge in edges)
            {
                var waiting = queue.Find(other => other.To == edge.To);
                int? place = waiting is null || edge.Weight < waiting.Weight ? Enqueue(edge, waiting) : null;
                onOffer?.Invoke(new(edge, waiting, place));
            }
            onLeave?.Invoke(vertex);
            if (queue.Count == 0)
                break;
            var lightest = queue[^1];
            queue.RemoveAt(queue.Count - 1);
            reached.Add(lightest.To);
            tree.Add(lightest);
            onTake?.Invoke(lightest);
        }
        return tree;

        int Enqueue(GraphEdge edge, GraphEdge? inPlaceOf)
        {
            if (inPlaceOf is not null)
                queue.Remove(inPlaceOf);
            var place = queue.TakeWhile(other => other.Weight > edge.Weight).Count();
            queue.Insert(place, edge);
            return place;
        }
    }
}
