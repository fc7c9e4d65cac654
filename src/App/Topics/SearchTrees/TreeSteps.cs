namespace Merovane.App.Topics.SearchTrees;

/// <summary>Writes the steps of an insertion or deletion from the events that the tree reports.</summary>
public sealed class TreeSteps
{
    private static readonly Color LeftArrow = Color.FromHex("#83D1F5");
    private static readonly Color RightArrow = Color.FromHex("#F6A649");

    private readonly BstTree board;
    private readonly bool isInsertion;
    private readonly StepTable steps = new();

    private TreeSteps(BstTree board, bool isInsertion) => (this.board, this.isInsertion) = (board, isInsertion);

    /// <summary>The tree with one more key, and the steps that lead there.</summary>
    public static (TreeModel Tree, StepTable Steps) Insert(BstTree board, TreeModel tree, int key) =>
        new TreeSteps(board, isInsertion: true).Write(report => tree.Insert(key, report));

    /// <summary>The tree without a key, and the steps that lead there.</summary>
    public static (TreeModel Tree, StepTable Steps) Delete(BstTree board, TreeModel tree, int key) =>
        new TreeSteps(board, isInsertion: false).Write(report => tree.Delete(key, report));

    private (TreeModel, StepTable) Write(Func<TreeReport, TreeModel> operate)
    {
        var events = new List<(TreeEvent Happened, TreeModel Tree)>();
        var after = operate((happened, tree) => events.Add((happened, tree)));
        // Row heights follow from the finished tree, so nothing is written before that is known.
        foreach (var (happened, tree) in events)
            Add(happened, new TreeLayout(tree, after.Height));
        return (after, steps);
    }

    private void Add(TreeEvent happened, TreeLayout layout)
    {
        switch (happened)
        {
            case NodeCreatedEvent created:
                steps.Add(created.ParentKey == TreeEvent.NoKey ? "tree_add_node_to_empty_tree" : "tree_add_node_as_a_leaf", board.Add(created.Key, layout));
                break;
            case NodeDeletedEvent deleted:
                steps.Add(
                    deleted.ChildKey != TreeEvent.NoKey ? "tree_bst_delete_node_with_one_child"
                    : layout.Tree.Root is not null ? "tree_bst_delete_leaf_node" : "empty",
                    board.TakeAway(layout, deleted.Key, deleted.ChildKey));
                break;
            case NodeReplacedBySuccessorEvent replaced:
                steps.Add(
                    replaced.IsSuccessorDirectChild ? "tree_bst_delete_node_with_two_children" : "tree_bst_delete_node_with_two_children_successor_not_direct",
                    board.TakeAway(layout, replaced.Key, replaced.SuccessorKey, replaced.SuccessorChildKey));
                break;
            case LeftChildSetEvent linked:
                steps.Add("tree_set_as_left_child", [linked.ChildKey, linked.ParentKey], board.Link(linked.ParentKey, linked.ChildKey));
                break;
            case RightChildSetEvent linked:
                steps.Add("tree_set_as_right_child", [linked.ChildKey, linked.ParentKey], board.Link(linked.ParentKey, linked.ChildKey));
                break;
            case RotationEvent turn:
                steps.Add("tree_rotation_arrow_shown", board.ShowArrow(turn.Key, turn.IsLeft, turn.IsLeft ? LeftArrow : RightArrow));
                steps.Add((turn.IsLeft, turn.IsRoot) switch
                {
                    (true, false) => "tree_left_rotation",
                    (true, true) => "tree_left_rotation_new_root",
                    (false, false) => "tree_right_rotation",
                    (false, true) => "tree_right_rotation_new_root",
                }, [turn.Key, turn.PivotKey], board.Rotate(turn, layout));
                break;
            case AvlUnbalancedEvent unbalanced:
                steps.Add(unbalanced.RotationType switch
                {
                    RotationType.Left => "tree_avl_node_unbalanced_left_rotation",
                    RotationType.Right => "tree_avl_node_unbalanced_right_rotation",
                    RotationType.LeftRight => "tree_avl_node_unbalanced_left_right_rotation",
                    _ => "tree_avl_node_unbalanced_right_left_rotation",
                }, [unbalanced.Key], board.ShowUnbalanced(unbalanced.Key, unbalanced.Balance, layout.Tree));
                break;
            case OperationCompletedEvent when layout.Tree is SearchTreeModel { IsSelfBalancing: true }:
                steps.Add(isInsertion ? "tree_finish_insertion" : "tree_finish_deletion", board.ShowBalances(layout.Tree));
                break;
        }
    }
}
