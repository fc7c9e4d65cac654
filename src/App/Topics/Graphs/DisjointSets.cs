using System.Collections.Immutable;

namespace Merovane.App.Topics.Graphs;

/// <summary>
/// Elements that are united to ever larger sets. Each set is a tree, and its root stands for it.
/// Nothing changes a forest: every operation answers with a new one.
/// </summary>
public sealed class DisjointSets
{
    private readonly ImmutableArray<int> parents;
    private readonly ImmutableArray<int> ranks;

    /// <summary>So many sets of one element.</summary>
    public DisjointSets(int count) : this([.. Enumerable.Range(0, count)], [.. new int[count]])
    {
    }

    private DisjointSets(ImmutableArray<int> parents, ImmutableArray<int> ranks) => (this.parents, this.ranks) = (parents, ranks);

    public int Count => parents.Length;

    public bool IsOneSet => Enumerable.Range(0, Count).Count(IsRoot) == 1;

    /// <summary>The parent of each element; a root is its own.</summary>
    public IReadOnlyList<int> Parents => parents;

    /// <summary>How high the tree below a root can be at most.</summary>
    public IReadOnlyList<int> Ranks => ranks;

    /// <param name="unions">What is united, by letters and in this order: "AB CD AC".</param>
    public static DisjointSets Parse(int count, string unions) => unions.Split(' ', StringSplitOptions.RemoveEmptyEntries)
        .Aggregate(new DisjointSets(count), static (sets, pair) => sets.Unite(pair[0] - 'A', pair[1] - 'A'));

    public bool IsRoot(int element) => parents[element] == element;

    /// <summary>The elements from this one up to its root, both included.</summary>
    public IReadOnlyList<int> PathOf(int element)
    {
        var path = new List<int> { element };
        while (!IsRoot(path[^1]))
            path.Add(parents[path[^1]]);
        return path;
    }

    public int RootOf(int element) => PathOf(element)[^1];

    public bool AreUnited(int first, int second) => RootOf(first) == RootOf(second);

    /// <summary>Hangs every element on the path from this one directly under the root, the one nearest the root first.</summary>
    /// <param name="onMove">An element that gets a new parent.</param>
    public DisjointSets Compress(int element, Action<int>? onMove = null)
    {
        var path = PathOf(element);
        var compressed = parents;
        for (var i = path.Count - 3; i >= 0; i--)
        {
            compressed = compressed.SetItem(path[i], path[^1]);
            onMove?.Invoke(path[i]);
        }
        return new(compressed, ranks);
    }

    /// <summary>Compresses both paths and hangs the root of lower rank under the other; with equal ranks the first element keeps its root.</summary>
    /// <param name="onUnite">The root that stays one, the one that gets below it, and the new rank of the first. In one set there is nothing to unite.</param>
    public DisjointSets Unite(int first, int second, Action<int, int, int>? onUnite = null)
    {
        var sets = Compress(first).Compress(second);
        int root = sets.RootOf(first), below = sets.RootOf(second);
        if (root == below)
            return sets;
        if (ranks[root] < ranks[below])
            (root, below) = (below, root);
        var rank = Math.Max(ranks[root], ranks[below] + 1);
        onUnite?.Invoke(root, below, rank);
        return new(sets.parents.SetItem(below, root), ranks.SetItem(root, rank));
    }
}
