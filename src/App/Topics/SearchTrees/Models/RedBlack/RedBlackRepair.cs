namespace Merovane.App.Topics.SearchTrees;

/// <summary>A red-black tree that is being changed, and what is marked on it meanwhile. Every change of either is reported as a step.</summary>
internal sealed class RedBlackRepair(RedBlackTreeModel start, TreeReport? report)
{
    public TreeModel Tree { get; private set; } = start;

    public RedBlackMarks Marks { get; private set; } = new();

    /// <summary>Whether every NIL leaf is seen, not only one that is being repaired.</summary>
    public bool AreNilLeavesShown { get; private set; }

    /// <summary>NIL leaves count as black.</summary>
    public static bool IsBlack(TreeModelNode? node) => node is null or { IsBlack: true };

    public void Add(int key) => Tree = Tree.Add(key, report);

    public void Remove(int key) => Tree = Tree.Remove(key, report);

    /// <summary>Says and marks something in the detailed presentation.</summary>
    public void Explain(string key, RedBlackMarks marks, params object[] keys)
    {
        if (!start.IsDetailed)
            return;
        Marks = marks;
        report?.Invoke(new RedBlackEventPack(key, keys, marks), Tree);
    }

    /// <summary>Shows the ends of all paths, so that the black nodes on them can be counted.</summary>
    public void ShowNilLeaves(string key)
    {
        if (!AreNilLeavesShown)
            Explain(key, Marks.WithAllNilLeaves(Tree));
        AreNilLeavesShown = true;
    }

    /// <summary>Hides all NIL leaves but one.</summary>
    public void HideNilLeaves(string key, PathEdge except)
    {
        if (AreNilLeavesShown)
            Explain(key, Marks with { NilLeaves = Marks.NilLeaves.RemoveRange(Marks.NilLeaves.Keys.Where(leaf => leaf != except)) });
        AreNilLeavesShown = false;
    }

    /// <summary>Says something in the simple presentation, which has no marks and calls the nodes by their keys.</summary>
    public void Mention(string key, params object[] keys)
    {
        if (!start.IsDetailed)
            report?.Invoke(new RedBlackEventPack(key, keys, Marks), Tree);
    }

    public void Paint(params (int Key, bool IsBlack)[] nodes)
    {
        foreach (var (key, isBlack) in nodes)
            Tree = Tree.Change(key, node => node! with { IsBlack = isBlack });
    }

    /// <summary>Turns a node down to a side, then hangs what has risen under the parent.</summary>
    /// <param name="explain">What is marked in the same step as one of these events, in the detailed presentation.</param>
    public void Rotate(int key, bool isLeft, Func<TreeEvent, RedBlackEventPack?>? explain = null) =>
        Tree = Tree.Rotate(key, isLeft, (happened, tree) =>
        {
            var pack = start.IsDetailed ? explain?.Invoke(happened) : null;
            Marks = pack?.Marks ?? Marks;
            report?.Invoke(pack is null ? happened : pack with { Change = happened }, tree);
        });
}
