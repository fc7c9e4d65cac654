using static Merovane.App.Topics.SearchTrees.NodeLabel;

namespace Merovane.App.Topics.SearchTrees;

/// <summary>Inserts a key into a red-black tree. A new node is red; as long as its parent is red as well, the tree is repaired, from there upwards.</summary>
internal sealed class RedBlackInsertion(RedBlackRepair repair)
{
    private TreeModel Tree => repair.Tree;

    private RedBlackMarks Marks => repair.Marks;

    public TreeModel Insert(int key)
    {
        repair.Add(key);
        var (current, isRepaired) = (key, false);
        while (Tree.FindParent(current) is { IsBlack: false } parent)
        {
            current = Repair(current, parent.Key, Tree.FindParent(parent.Key)!.Key);
            isRepaired = true;
        }
        if (!Tree.Root!.IsBlack)
        {
            repair.Paint((Tree.Root.Key, true));
            repair.Explain(isRepaired ? "tree_rb_recolor_root_black_after_rebalancing" : "tree_rb_color_root_to_black", new());
            repair.Mention("tree_rb_color_root_to_black");
        }
        if (isRepaired)
            repair.Explain("tree_rb_balanced_now", new RedBlackMarks().WithAllNilLeaves(Tree));
        return Tree;
    }

    /// <summary>Repairs one pair of red nodes; returns the node that may have a red parent next.</summary>
    private int Repair(int current, int parent, int grandParent)
    {
        var isLeft = parent < grandParent;
        var toUncle = new PathEdge(grandParent, !isLeft);
        repair.Explain("tree_rb_show_red_property_violation_message", new RedBlackMarks().With(current, Current));
        repair.Explain("tree_rb_show_labels_pgu", WithFamily(parent, toUncle));
        if (Tree.GetChild(toUncle) is { IsBlack: false } uncle)
            return SwapColors(current, parent, uncle.Key, grandParent);

        if (current < parent != isLeft)
        {
            repair.Explain("tree_rb_describe_situation_for_fix_insert_case_2", Marks with { FixCase = 2 });
            repair.Explain("tree_rb_parent_becomes_new_current", Marks.WithoutLabels().With(parent, Current));
            MentionRedPair(current, parent);
            (current, parent) = (parent, current);
            repair.Rotate(current, isLeft, happened => happened is RotationEvent ? null
                : new("tree_rb_connect_parent_to_grandparent_after_rotation", [], WithFamily(parent, toUncle)));
        }
        repair.Explain("tree_rb_describe_situation_for_fix_insert_case_3", Marks with { FixCase = 3 });
        MentionRedPair(current, parent);
        repair.Paint((parent, true), (grandParent, false));
        repair.Explain("tree_rb_color_swap_for_gp", Marks);
        repair.Mention("tree_rb_color_swap_for_gp_simple_presentation", parent, grandParent);
        repair.Rotate(grandParent, !isLeft, static happened => happened is RotationEvent ? new(null, [], new() { FixCase = 3 }) : null);
        return current;
    }

    /// <summary>The red moves up to the grandparent.</summary>
    private int SwapColors(int current, int parent, int uncle, int grandParent)
    {
        repair.Explain("tree_rb_describe_situation_for_fix_insert_case_1", Marks with { FixCase = 1 });
        MentionRedPair(current, parent);
        repair.Paint((parent, true), (uncle, true), (grandParent, false));
        repair.Explain("tree_rb_color_swap_for_pug", Marks);
        repair.Mention("tree_rb_color_swap_for_pug_simple_presentation", parent, uncle, grandParent);
        repair.Explain("tree_rb_move_up_to_grandparent_new_current", new RedBlackMarks().With(grandParent, Current));
        if (Tree.FindParent(grandParent) is { IsBlack: true } above)
            repair.Explain("tree_rb_since_parent_black_rebalancing_complete", Marks.With(above.Key, Parent));
        return grandParent;
    }

    private RedBlackMarks WithFamily(int parent, PathEdge toUncle) =>
        Marks.With(parent, Parent).With(Tree, toUncle, Uncle).With(toUncle.Key, GrandParent);

    private void MentionRedPair(int current, int parent) =>
        repair.Mention("tree_rb_show_red_property_violation_message_simple_presentation", current, parent);
}
