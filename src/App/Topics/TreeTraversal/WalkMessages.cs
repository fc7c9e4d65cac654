using static Merovane.App.Topics.TreeTraversal.WalkEventKind;

namespace Merovane.App.Topics.TreeTraversal;

/// <summary>What is said at each moment of the four walks: the key of a text and its arguments. The first line that fits holds.</summary>
public static class WalkMessages
{
    public static (string Key, object[] Arguments) OfPreOrder(WalkMoment at) => at switch
    {
        { Kind: Put, IsRoot: true } => ("tree_preorder_start_at_root", []),
        { Kind: Put, IsLeft: true, IsOnlyChild: true } => ("tree_preorder_push_left_only_child", [at.Value, at.Parent, at.Value]),
        { Kind: Put, IsLeft: true } when at.IsFirst(IsLeftPut) => ("tree_preorder_push_left_first", [at.Parent, at.Value]),
        { Kind: Put, IsLeft: true } => ("tree_preorder_push_left", [at.Value, at.Parent, at.Value]),
        { Kind: Put, IsOnlyChild: true } => ("tree_preorder_push_right_only_child", [at.Value, at.Parent, at.Value]),
        { Kind: Put } when at.IsFirst(IsRightPut) => ("tree_preorder_push_right_first", []),
        { Kind: Put } => ("tree_preorder_push_right", [at.Value]),

        { IsRoot: true, IsLeaf: true } => ("tree_preorder_pop_the_node_root_no_children", [at.Value]),
        { IsRoot: true } => ("tree_preorder_pop_the_node_root", [at.Value]),
        { IsLast: true } => ("tree_preorder_stack_empty", [at.Value]),
        { IsLeaf: true } => ("tree_preorder_pop_the_node_leaf", [at.Value, at.Next]),
        _ when at.IsFirst(IsInnerVisit) => ("tree_preorder_pop_the_node_first_mention", [at.Value]),
        _ => ("tree_preorder_pop_the_node", [at.Value]),
    };

    public static (string Key, object[] Arguments) OfInOrder(WalkMoment at) => at switch
    {
        { Kind: Put, IsRoot: true } => ("tree_in_order_start_at_root", []),
        { Kind: Put, IsLeft: true, HasLeft: false } => ("tree_in_order_push_left_leaf", [at.Value]),
        { Kind: Put, IsLeft: true } => ("tree_in_order_push_left", [at.Value]),
        { Kind: Put, HasLeft: false } => ("tree_in_order_push_right_without_left_children", [at.Value]),
        { Kind: Put } => ("tree_in_order_push_right", [at.Value]),

        { IsLast: true } => ("tree_in_order_stack_empty", [at.Value]),
        _ when at.IsFirst(static other => other.Kind == Visited) => ("tree_in_order_pop_first", [at.Value]),
        { HasRight: true } => ("tree_in_order_pop_the_node_has_right_child", [at.Value, at.RightChild]),
        { IsRoot: false, IsLeft: false } => ("tree_in_order_pop_the_right_child_without_right_child", [at.Value]),
        { IsLeft: true } => ("tree_in_order_pop_the_left_child_without_right_child", [at.Value]),
        _ => ("tree_in_order_pop_the_node", [at.Value]),
    };

    public static (string Key, object[] Arguments) OfPostOrder(WalkMoment at) => at switch
    {
        { Kind: Put, IsRoot: true } => ("tree_post_order_start_at_root", []),
        { Kind: Put, IsOnlyChild: true } => ("tree_post_order_push_only_child", [at.Value]),
        { Kind: Put, IsLeft: true } => ("tree_post_order_push_left", [at.Value]),
        { Kind: Put } => ("tree_post_order_push_right", [at.Value]),

        { Kind: Moved, IsLast: true } => ("tree_post_order_stack_empty", [at.Value]),
        { Kind: Moved, IsRoot: true } => ("tree_post_order_pop_the_root", [at.Value]),
        { Kind: Moved, IsLeaf: true } => ("tree_post_order_pop_the_leaf", [at.Value]),
        { Kind: Moved } => ("tree_post_order_pop_the_node", [at.Value]),

        { IsRoot: true } => ("tree_post_order_visit_root", []),
        _ => ("tree_post_order_visit_nodes", []),
    };

    public static (string Key, object[] Arguments) OfBreadthFirst(WalkMoment at) => (at switch
    {
        { Kind: Put, IsRoot: true } => "tree_breadth_first_start_at_root",
        { Kind: Put, IsOnlyChild: true } => "tree_breadth_first_enqueue_only_child",
        { Kind: Put, IsLeft: true } => "tree_breadth_first_enqueue_left",
        { Kind: Put } => "tree_breadth_first_enqueue_right",

        { IsLast: true } => "tree_breadth_first_queue_empty",
        { IsRoot: true } => "tree_breadth_first_dequeue_root",
        { IsLeaf: true } => "tree_breadth_first_dequeue_leaf",
        _ => "tree_breadth_first_dequeue_node",
    }, [at.Value]);

    private static bool IsLeftPut(WalkMoment at) => at is { Kind: Put, IsRoot: false, IsLeft: true };

    private static bool IsRightPut(WalkMoment at) => at is { Kind: Put, IsRoot: false, IsLeft: false };

    private static bool IsInnerVisit(WalkMoment at) => at is { Kind: Visited, IsRoot: false, IsLeaf: false };
}
