using static Merovane.App.Topics.SearchTrees.NodeLabel;
using static Merovane.App.Topics.SearchTrees.RedBlackRepair;

namespace Merovane.App.Topics.SearchTrees;

/// <summary>A place whose paths lack a black node. What stands there is black and counts twice until the lack is repaired or has moved up.</summary>
internal sealed class MissingBlackNode(RedBlackRepair repair, PathEdge place)
{
    private readonly int parent = place.Key;
    private readonly bool isLeft = place.IsLeft;

    private TreeModel Tree => repair.Tree;

    private RedBlackMarks Marks => repair.Marks;

    private TreeModelNode Sibling => Tree.GetChild(new(parent, !isLeft))!;

    /// <summary>The child of the sibling that is nearer to this place.</summary>
    private TreeModelNode? Near => Sibling.GetChild(isLeft);

    private TreeModelNode? Far => Sibling.GetChild(!isLeft);

    /// <summary>Goes through the cases; returns where a black node is missing then, or none when the tree is in order.</summary>
    public PathEdge? Repair()
    {
        MarkPlace();
        if (!Sibling.IsBlack)
            TurnRedSibling();
        if (IsBlack(Near) && IsBlack(Far))
            return MoveUp();
        if (IsBlack(Far))
            TurnRedChildOut();
        FillPlace();
        return null;
    }

    private void MarkPlace()
    {
        if (Tree.GetChild(place) is null)
        {
            repair.ShowNilLeaves("tree_rb_show_nil_nodes_to_check_black_nodes_on_every_path");
            repair.Explain("tree_rb_show_path_with_double_black_node", Marks with { Path = [.. Tree.GetEdgesTo(parent), place] });
            repair.Explain("tree_rb_show_double_black_node_label_c", (Marks with { Path = [] }).With(Tree, place, Current));
        }
        repair.Explain("tree_rb_show_markers_s_and_p", Marks.With(Sibling.Key, NodeLabel.Sibling).With(parent, Parent));
        ExplainCase();
        repair.HideNilLeaves("tree_rb_hide_nil_nodes", except: place);
    }

    /// <summary>Case 1: a turn brings a black sibling.</summary>
    private void TurnRedSibling()
    {
        var sibling = Sibling.Key;
        repair.Paint((sibling, true), (parent, false));
        repair.Explain("tree_rb_sibling_black_parent_red", Marks);
        repair.Mention("tree_rb_recolor_sibling_to_black_and_parent_to_red", sibling, parent);
        repair.Rotate(parent, isLeft);
        ChangeSibling(sibling, isLeft ? "tree_rb_right_child_of_parent_becomes_sibling" : "tree_rb_left_child_of_parent_becomes_sibling");
    }

    /// <summary>Case 2: the sibling gives up its black as well, so now all paths through the parent lack one.</summary>
    private PathEdge? MoveUp()
    {
        repair.Paint((Sibling.Key, false));
        repair.Explain("tree_rb_sibling_recolored_red", Marks);
        // What all paths of the tree lack is not missing anywhere.
        repair.Mention(Tree.Root!.Key == parent ? "tree_rb_recolor_last_sibling_to_red" : "tree_rb_recolor_sibling_to_red", Sibling.Key);
        repair.Explain(
            IsBlack(Tree.Find(parent)) ? "tree_rb_status_of_double_black_transfer_to_parent" : "tree_rb_parent_is_current_now",
            (Marks with { FixCase = 0 }).WithoutLabels().With(parent, Current));
        return Tree.FindEdgeTo(parent);
    }

    /// <summary>Case 3: a turn brings the red child to the far side.</summary>
    private void TurnRedChildOut()
    {
        var (sibling, near) = (Sibling.Key, Near!.Key);
        repair.Paint((near, true), (sibling, false));
        repair.Explain(isLeft ? "tree_rb_change_sibling_left_child_to_black_and_sibling_to_red" : "tree_rb_change_sibling_right_child_to_black_and_sibling_to_red", Marks);
        repair.Mention(isLeft
            ? "tree_rb_change_sibling_left_child_to_black_and_sibling_to_red_simple_presentation"
            : "tree_rb_change_sibling_right_child_to_black_and_sibling_to_red_simple_presentation", near, sibling);
        repair.Rotate(sibling, !isLeft);
        ChangeSibling(sibling, isLeft
            ? "tree_rb_after_rotation_right_child_of_parent_becomes_new_sibling"
            : "tree_rb_after_rotation_left_child_of_parent_becomes_new_sibling");
    }

    /// <summary>Case 4: the parent comes down to this side as the missing black node, and the sibling takes over its place and colour.</summary>
    private void FillPlace()
    {
        var (sibling, far) = (Sibling.Key, Far!.Key);
        repair.Paint((sibling, IsBlack(Tree.Find(parent))), (parent, true), (far, true));
        repair.Explain(isLeft ? "tree_rb_sibling_to_parent_color_parent_and_right_child_to_black" : "tree_rb_sibling_to_parent_color_parent_and_left_child_to_black", Marks);
        repair.Mention(isLeft
            ? "tree_rb_sibling_to_parent_color_parent_and_right_child_to_black_simple_presentation"
            : "tree_rb_sibling_to_parent_color_parent_and_left_child_to_black_simple_presentation", sibling, parent, far);
        repair.Rotate(parent, isLeft, happened => happened is RotationEvent ? new(null, [], Marks.WithoutLabels()) : null);
    }

    private void ChangeSibling(int before, string key)
    {
        repair.Explain(key, (Marks with { Labels = Marks.Labels.Remove(before) }).With(Sibling.Key, NodeLabel.Sibling));
        ExplainCase();
    }

    private void ExplainCase()
    {
        var (number, key) = (Sibling.IsBlack, IsBlack(Near), IsBlack(Far), isLeft) switch
        {
            (false, _, _, _) => (1, "tree_rb_fix_delete_case_1"),
            (_, true, true, _) => (2, "tree_rb_fix_delete_case_2"),
            (_, _, true, true) => (3, "tree_rb_fix_delete_case_3_red_left"),
            (_, _, true, false) => (3, "tree_rb_fix_delete_case_3_red_right"),
            (_, _, false, true) => (4, "tree_rb_fix_delete_case_4_current_left"),
            (_, _, false, false) => (4, "tree_rb_fix_delete_case_4_current_right"),
        };
        // Where both children decide, both are seen.
        repair.Explain(key, (number is 2 or 3 ? Marks.WithNilLeavesOf(Sibling) : Marks) with { FixCase = number });
    }
}
