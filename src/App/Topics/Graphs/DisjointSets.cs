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

    /// <summary>The parent of each element; a root is its own.</summary>
    public IReadOnlyList<int> Parents => parents;

    /// <summary>How high the tree below a root can be at most.</summary>
    public IReadOnlyList<int> Ranks => ranks;

    public bool IsOneSet => Enumerable.Range(0, Count).Count(element => parents[element] == element) == 1;

    /// <summary>The elements from this one up to its root, both included.</summary>
    public IReadOnlyList<int> PathOf(int element)
    {
        var path = new List<int> { element };
        while (parents[path[^1]] != path[^1])
            path.Add(parents[path[^1]]);
        return path;
    }

    public int RootOf(int element) => PathOf(element)[^1];

    public bool AreUnited(int first, int second) => RootOf(first) == RootOf(second);

    /// <summary>Hangs every element on the path from this one directly under the root, the one nearest the root first.</summary>
    /// <param name="onMove">An element that has a new parent now, and the forest after it.</param>
    public DisjointSets Compress(int element, Action<int, DisjointSets>? onMove = null)
    {
        var sets = this;
        var path = PathOf(element);
        for (var i = path.Count - 3; i >= 0; i--)
        {
            sets = new(sets.parents.SetItem(path[i], path[^1]), ranks);
            onMove?.Invoke(path[i], sets);
        }
        return sets;
    }

    /// <summary>Compresses both paths and hangs the root of lower rank under the other; with equal ranks the first element keeps its root.</summary>
    /// <param name="onUnite">The root that stays one, and the one that hangs below it now. Elements of one set have nothing to unite.</param>
    public DisjointSets Unite(int first, int second, Action<int, int>? onUnite = null)
    {
        var sets = Compress(first).Compress(second);
        int root = sets.RootOf(first), below = sets.RootOf(second);
        if (root == below)
            return sets;
        if (ranks[root] < ranks[below])
            (root, below) = (below, root);
        onUnite?.Invoke(root, below);
        return new(sets.parents.SetItem(below, root), ranks.SetItem(root, Math.Max(ranks[root], ranks[below] + 1)));
    }
}
