namespace Merovane.App.Topics.SearchTrees;

/// <summary>A search tree of any kind. It never changes: insertion and deletion answer with the new tree and report every event on the way.</summary>
public abstract record TreeModel(TreeModelNode? Root)
{
    /// <summary>More rows find no place on the board.</summary>
    public const int MaxHeight = 6;

    /// <summary>Keys begin with 0.</summary>
    public const int MaxKey = 99;

    public int Height => TreeModelNode.HeightOf(Root);

    /// <summary>The keys that are not in the tree.</summary>
    public IEnumerable<int> FreeKeys => Enumerable.Range(0, MaxKey + 1).Where(key => Find(key) is null);

    public bool IsFull => !FreeKeys.Any();

    public bool HasSeveralNodes => Root is { Left: not null } or { Right: not null };

    /// <summary>Whether there is any key left that finds a place.</summary>
    public bool HasRoom => FreeKeys.Any(CanTake);

    /// <summary>A key that is there already changes nothing.</summary>
    public abstract TreeModel Insert(int key, TreeReport? report = null);

    /// <summary>A key that is not there changes nothing.</summary>
    public abstract TreeModel Delete(int key, TreeReport? report = null);

    /// <summary>Whether a new key finds a place: right away, or because the tree balances itself.</summary>
    public bool CanTake(int key) => GetPathTo(key).Count < MaxHeight || Insert(key).Height <= MaxHeight;

    public TreeModelNode? Find(int key) => GetPathTo(key) is [.., var last] && last.Key == key ? last : null;

    public TreeModelNode? FindParent(int key) => GetPathTo(key).LastOrDefault(node => node.Key != key);

    public TreeModelNode? GetChild(PathEdge edge) => Find(edge.Key)?.GetChild(edge.IsLeft);

    /// <summary>The edge that leads to a node; the root has none.</summary>
    public PathEdge? FindEdgeTo(int key) => GetEdgesTo(key).Select(static edge => (PathEdge?)edge).LastOrDefault();

    /// <summary>The edges from the root down to a node.</summary>
    public IEnumerable<PathEdge> GetEdgesTo(int key) => GetPathTo(key).SkipLast(1).Select(passed => new PathEdge(passed.Key, key < passed.Key));

    /// <summary>The nodes that a search for the key passes, from the root down; if it is in the tree, its node is the last one.</summary>
    public IReadOnlyList<TreeModelNode> GetPathTo(int key)
    {
        var path = new List<TreeModelNode>();
        for (var node = Root; node is not null; node = key == node.Key ? null : key < node.Key ? node.Left : node.Right)
            path.Add(node);
        return path;
    }

    public IReadOnlyList<TreeModelNode> GetNodesBreadthFirst()
    {
        var nodes = new List<TreeModelNode>();
        if (Root is not null)
            nodes.Add(Root);
        for (var i = 0; i < nodes.Count; i++)
            nodes.AddRange(new[] { nodes[i].Left, nodes[i].Right }.OfType<TreeModelNode>());
        return nodes;
    }
}
