namespace Merovane.App.Topics.SearchTrees;

/// <summary>What is said about each event, by the key of the text and its arguments. Red-black trees have words of their own for some.</summary>
public static class TreeStepTexts
{
    public static (string Key, object[] Arguments) Of(TreeEvent happened, TreeModel tree)
    {
        var isRedBlack = tree is RedBlackTreeModel;
        return happened switch
        {
            NodeCreatedEvent { ParentKey: TreeEvent.NoKey } => (isRedBlack ? "tree_rb_add_node_to_empty_tree" : "tree_add_node_to_empty_tree", []),
            NodeCreatedEvent => (isRedBlack ? "tree_rb_add_node_as_a_leaf" : "tree_add_node_as_a_leaf", []),
            NodeDeletedEvent when tree.Root is null => ("", []),
            NodeDeletedEvent { ChildKey: TreeEvent.NoKey } => (isRedBlack ? "tree_rb_tree_delete_leaf_node" : "tree_bst_delete_leaf_node", []),
            NodeDeletedEvent => (isRedBlack ? "tree_rb_tree_delete_node_with_one_child" : "tree_bst_delete_node_with_one_child", []),
            NodeReplacedBySuccessorEvent { IsSuccessorDirectChild: true } => ("tree_bst_delete_node_with_two_children", []),
            NodeReplacedBySuccessorEvent => ("tree_bst_delete_node_with_two_children_successor_not_direct", []),
            LeftChildSetEvent linked => ("tree_set_as_left_child", [linked.ChildKey, linked.ParentKey]),
            RightChildSetEvent linked => ("tree_set_as_right_child", [linked.ChildKey, linked.ParentKey]),
            RotationEvent turn => (GetKey(turn), [turn.Key, turn.PivotKey]),
            AvlUnbalancedEvent unbalanced => (GetKey(unbalanced.RotationType), [unbalanced.Key]),
            AvlCompletedEvent { IsInsertion: true } => ("tree_finish_insertion", []),
            AvlCompletedEvent => ("tree_finish_deletion", []),
            _ => throw new ArgumentOutOfRangeException(nameof(happened), happened, null),
        };
    }

    private static string GetKey(RotationEvent turn) => (turn.IsLeft, turn.IsRoot) switch
    {
        (true, false) => "tree_left_rotation",
        (true, true) => "tree_left_rotation_new_root",
        (false, false) => "tree_right_rotation",
        (false, true) => "tree_right_rotation_new_root",
    };

    private static string GetKey(RotationType rotation) => rotation switch
    {
        RotationType.Left => "tree_avl_node_unbalanced_left_rotation",
        RotationType.Right => "tree_avl_node_unbalanced_right_rotation",
        RotationType.LeftRight => "tree_avl_node_unbalanced_left_right_rotation",
        _ => "tree_avl_node_unbalanced_right_left_rotation",
    };
}
