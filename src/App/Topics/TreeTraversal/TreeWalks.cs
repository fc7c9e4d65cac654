using static Merovane.App.Topics.TreeTraversal.WalkEventKind;

namespace Merovane.App.Topics.TreeTraversal;

/// <summary>The four walks through a binary tree, without recursion: what still has to be visited waits on a stack or in a queue.</summary>
public static class TreeWalks
{
    public static IEnumerable<WalkEvent> PreOrder(BinaryTree tree)
    {
        var stack = new Stack<int>([BinaryTree.Root]);
        yield return new(Put, BinaryTree.Root);
        while (stack.TryPop(out var node))
        {
            yield return new(Visited, node);
            // What goes on the stack last comes off first, so the left child does.
            foreach (var child in tree.ChildrenOf(node).Reverse())
            {
                stack.Push(child);
                yield return new(Put, child);
            }
        }
    }

    public static IEnumerable<WalkEvent> InOrder(BinaryTree tree)
    {
        var stack = new Stack<int>();
        int? next = BinaryTree.Root;
        while (next is not null || stack.Count > 0)
        {
            if (next is { } node)
            {
                stack.Push(node);
                yield return new(Put, node);
                next = tree.LeftOf(node);
            }
            else
            {
                node = stack.Pop();
                yield return new(Visited, node);
                next = tree.RightOf(node);
            }
        }
    }

    public static IEnumerable<WalkEvent> PostOrder(BinaryTree tree)
    {
        var stack = new Stack<int>([BinaryTree.Root]);
        var output = new Stack<int>();
        yield return new(Put, BinaryTree.Root);
        while (stack.TryPop(out var node))
        {
            output.Push(node);
            yield return new(Moved, node);
            foreach (var child in tree.ChildrenOf(node))
            {
                stack.Push(child);
                yield return new(Put, child);
            }
        }
        while (output.TryPop(out var node))
            yield return new(Visited, node);
    }

    public static IEnumerable<WalkEvent> BreadthFirst(BinaryTree tree)
    {
        var queue = new Queue<int>([BinaryTree.Root]);
        yield return new(Put, BinaryTree.Root);
        while (queue.TryDequeue(out var node))
        {
            yield return new(Visited, node);
            foreach (var child in tree.ChildrenOf(node))
            {
                queue.Enqueue(child);
                yield return new(Put, child);
            }
        }
    }
}
