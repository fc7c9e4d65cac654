namespace Merovane.App.Topics.SearchTrees;

/// <summary>The plain search tree and, if it balances itself, the AVL tree: there no side of a node is more than one row higher.</summary>
public sealed record SearchTreeModel(bool IsSelfBalancing, TreeModelNode? Root = null) : TreeModel(Root)
{
    public override TreeModel Insert(int key, TreeReport? report = null)
    {
        if (Find(key) is not null)
            return this;
        var tree = this.Add(key, report);
        return Root is null ? tree : Balance(tree, GetPathTo(key).Select(static node => node.Key), true, report);
    }

    public override TreeModel Delete(int key, TreeReport? report = null)
    {
        if (Find(key) is not { } node)
            return this;
        // What leaves its place is the node itself or its successor. All above that place may have lost a row.
        var successor = node.FindSuccessor();
        var above = GetPathTo(successor?.Key ?? key).SkipLast(1).Select(passed => passed == node ? successor!.Key : passed.Key);
        return Balance(this.Remove(key, report), above, false, report);
    }

    /// <summary>Balances the nodes of a path from its lower end up to the root.</summary>
    private TreeModel Balance(TreeModel tree, IEnumerable<int> path, bool isInsertion, TreeReport? report)
    {
        if (!IsSelfBalancing || tree.Root is null)
            return tree;
        tree = path.Reverse().Aggregate(tree, (tree, key) => Balance(tree, key, report));
        report?.Invoke(new AvlCompletedEvent(isInsertion), tree);
        return tree;
    }

    private static TreeModel Balance(TreeModel tree, int key, TreeReport? report)
    {
        var node = tree.Find(key)!;
        if (node.Balance is >= -1 and <= 1)
            return tree;
        var isLeft = node.Balance < 0;
        var pivot = node.GetChild(!isLeft)!;
        // A pivot that leans inwards is turned first, or its long side would only change over.
        var isDouble = isLeft ? pivot.Balance > 0 : pivot.Balance < 0;
        report?.Invoke(new AvlUnbalancedEvent(key, node.Balance, (isLeft, isDouble) switch
        {
            (true, false) => RotationType.Left,
            (false, false) => RotationType.Right,
            (false, true) => RotationType.LeftRight,
            (true, true) => RotationType.RightLeft,
        }), tree);
        if (isDouble)
            tree = tree.Rotate(pivot.Key, !isLeft, report);
        return tree.Rotate(key, isLeft, report);
    }
}
