namespace Merovane.App.Topics.SearchTrees;

/// <summary>
/// The red-black tree. Its root is black, no red node has a red child, and every path from the root down to a NIL leaf has
/// equally many black nodes. So none is more than twice as long as another.
/// </summary>
public sealed record RedBlackTreeModel(TreeModelNode? Root = null) : TreeModel(Root)
{
    /// <summary>Whether it explains each repair with letters, NIL leaves and paths, or only does it.</summary>
    public bool IsDetailed { get; init; } = true;

    public override TreeModel Insert(int key, TreeReport? report = null) =>
        Find(key) is null ? new RedBlackInsertion(new RedBlackRepair(this, report)).Insert(key) : this;

    public override TreeModel Delete(int key, TreeReport? report = null) =>
        Find(key) is { } node ? new RedBlackDeletion(new RedBlackRepair(this, report)).Delete(node) : this;
}
