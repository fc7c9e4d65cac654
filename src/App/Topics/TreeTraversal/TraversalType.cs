namespace Merovane.App.Topics.TreeTraversal;

/// <summary>One of the four walks, and all in which its scene differs from the others.</summary>
public sealed record TraversalType(
    Func<BinaryTree, IEnumerable<WalkEvent>> Walk,
    Func<WalkMoment, (string Key, object[] Arguments)> MessageOf,
    string InitialMessage,
    TraversalPages Pages)
{
    public static readonly TraversalType PreOrder =
        new(TreeWalks.PreOrder, WalkMessages.OfPreOrder, "tree_preorder_let_see", TraversalPages.PreOrder);

    public static readonly TraversalType InOrder =
        new(TreeWalks.InOrder, WalkMessages.OfInOrder, "tree_in_order_let_see", TraversalPages.InOrder);

    public static readonly TraversalType PostOrder =
        new(TreeWalks.PostOrder, WalkMessages.OfPostOrder, "tree_post_order_let_see", TraversalPages.PostOrder);

    public static readonly TraversalType BreadthFirst =
        new(TreeWalks.BreadthFirst, WalkMessages.OfBreadthFirst, "tree_breadth_first_let_see", TraversalPages.BreadthFirst);

    /// <summary>Writes the steps of the whole walk.</summary>
    public void WriteSteps(BinaryTree tree, TraversalBoard board, StepTable steps)
    {
        var events = Walk(tree).ToList();
        foreach (var (index, walkEvent) in events.Index())
        {
            var (key, arguments) = MessageOf(new(tree, events, index));
            steps.Add(key, arguments, board.Play(walkEvent));
        }
    }
}
