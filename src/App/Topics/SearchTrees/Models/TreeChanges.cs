namespace Merovane.App.Topics.SearchTrees;

/// <summary>The single changes that the operations on all kinds of search trees are made of. Each answers with the new tree.</summary>
public static class TreeChanges
{
    public static TreeModel InsertAll(this TreeModel tree, IEnumerable<int> keys) => keys.Aggregate(tree, static (tree, key) => tree.Insert(key));

    /// <summary>Hangs a new red node where a search for its key ends.</summary>
    public static TreeModel Add(this TreeModel tree, int key, TreeReport? report)
    {
        var changed = tree.Change(key, _ => new TreeModelNode(key));
        report?.Invoke(new NodeCreatedEvent(KeyOf(tree.FindParent(key)), key), changed);
        return changed;
    }

    /// <summary>Takes a node out. Its only child takes its place or, if it has two, the node with the next larger key.</summary>
    public static TreeModel Remove(this TreeModel tree, int key, TreeReport? report)
    {
        var node = tree.Find(key)!;
        var successor = node.FindSuccessor();
        var changed = tree.Change(key, _ => successor is null
            ? node.Left ?? node.Right
            : successor with { Left = node.Left, Right = WithoutSmallest(node.Right!) });
        report?.Invoke(successor is null
            ? new NodeDeletedEvent(key, KeyOf(node.Left ?? node.Right))
            : successor == node.Right
            ? new NodeReplacedBySuccessorEvent(key, successor.Key, TreeEvent.NoKey, true)
            : new NodeReplacedBySuccessorEvent(key, successor.Key, KeyOf(successor.Right), false), changed);
        return changed;
    }

    /// <summary>Turns a node down to a side, then hangs what has risen in its place under the parent.</summary>
    public static TreeModel Rotate(this TreeModel tree, int key, bool isLeft, TreeReport? report)
    {
        var (node, parent) = (tree.Find(key)!, tree.FindParent(key));
        var pivot = node.GetChild(!isLeft)!;
        var changed = tree.Change(key, _ => node.Rotate(isLeft));
        report?.Invoke(new RotationEvent(parent is null, key, pivot.Key, isLeft), changed);
        if (parent is not null)
            report?.Invoke(key < parent.Key ? new LeftChildSetEvent(parent.Key, pivot.Key) : new RightChildSetEvent(parent.Key, pivot.Key), changed);
        return changed;
    }

    /// <summary>Puts something else in the place of a key, which may be empty still.</summary>
    public static TreeModel Change(this TreeModel tree, int key, Func<TreeModelNode?, TreeModelNode?> change)
    {
        return tree with { Root = ChangeBelow(tree.Root) };

        TreeModelNode? ChangeBelow(TreeModelNode? node) =>
            node is null || node.Key == key ? change(node)
            : key < node.Key ? node with { Left = ChangeBelow(node.Left) }
            : node with { Right = ChangeBelow(node.Right) };
    }

    private static TreeModelNode? WithoutSmallest(TreeModelNode node) =>
        node.Left is null ? node.Right : node with { Left = WithoutSmallest(node.Left) };

    private static int KeyOf(TreeModelNode? node) => node?.Key ?? TreeEvent.NoKey;
}
