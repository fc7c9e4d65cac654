using static Merovane.App.Topics.SearchTrees.RedBlackRepair;

namespace Merovane.App.Topics.SearchTrees;

/// <summary>Deletes a key from a red-black tree. If a black node has left its place, the paths through that place lack one, and the tree is repaired.</summary>
internal sealed class RedBlackDeletion(RedBlackRepair repair)
{
    private TreeModel Tree => repair.Tree;

    private RedBlackMarks Marks => repair.Marks;

    public TreeModel Delete(TreeModelNode node)
    {
        var successor = node.FindSuccessor();
        // Where a node is missing afterwards. A successor that was the right child has left its place to its own right child.
        var place = successor is not null && successor == node.Right ? new PathEdge(successor.Key, false) : Tree.FindEdgeTo((successor ?? node).Key);
        repair.Remove(node.Key);
        if (successor is not null && successor.IsBlack != node.IsBlack)
            TakeColor(successor.Key, node.IsBlack, place!.Value);
        if ((successor ?? node).IsBlack)
            Repair(place);
        else if (Tree.HasSeveralNodes)
            repair.ShowNilLeaves("tree_rb_balanced_after_deletion");
        return Tree;
    }

    /// <summary>The successor takes the colour of the node whose place it has taken.</summary>
    private void TakeColor(int key, bool isBlack, PathEdge missing)
    {
        if (Tree.Root!.Key == key)
        {
            Paint("tree_rb_color_root_to_black");
            return;
        }
        repair.ShowNilLeaves("tree_rb_show_nil_nodes_to_check_black_nodes_on_every_path");
        // Red in the place of a black node, it leaves all paths through it with one black node too few. Black in the place of a red one,
        // it gives them one too many, but for those through the place where it is missing.
        repair.Explain(
            isBlack ? "tree_rb_show_paths_with_lack_black_node" : "tree_rb_show_paths_with_extra_black_node",
            Marks with { Path = [.. Tree.GetEdgesTo(key), .. Tree.Find(key)!.GetEdgesBelow(isBlack ? null : missing)] });
        Paint(isBlack ? "tree_rb_color_change_easy_fix_restore_balance" : "tree_rb_recolor_to_red_eliminate_extra_blackness", key);

        void Paint(string text, params object[] keys)
        {
            repair.Paint((key, isBlack));
            repair.Explain(text, Marks with { Path = [] }, keys);
            repair.Mention(text, keys);
        }
    }

    /// <param name="place">Where a black node is missing; none stands for the root, whose paths are all the same then.</param>
    private void Repair(PathEdge? place)
    {
        var wasRed = !IsBlack(GetNode(place));
        var isEasy = wasRed && place is not null;
        if (isEasy)
        {
            repair.ShowNilLeaves("tree_rb_show_nil_nodes_to_check_black_nodes_on_every_path");
            var current = GetNode(place)!;
            repair.Explain("tree_rb_show_paths_with_lack_black_node", Marks with { Path = [.. Tree.GetEdgesTo(current.Key), .. current.GetEdgesBelow()] });
        }
        while (place is { } lacking && IsBlack(GetNode(place)))
            place = new MissingBlackNode(repair, lacking).Repair();
        if (GetNode(place) is { IsBlack: false } red)
            PaintBlack(red.Key, wasRed, isRoot: place is null);
        if (!isEasy && Tree.HasSeveralNodes)
            repair.Explain("tree_rb_balanced_after_fix_deletion", new RedBlackMarks().WithAllNilLeaves(Tree));
    }

    private TreeModelNode? GetNode(PathEdge? place) => place is { } edge ? Tree.GetChild(edge) : Tree.Root;

    /// <summary>A red node can become the black one that is missing.</summary>
    private void PaintBlack(int key, bool wasRed, bool isRoot)
    {
        repair.Paint((key, true));
        if (wasRed)
            repair.Explain("tree_rb_color_change_easy_fix_restore_balance", Marks with { Path = [] }, key);
        else
            repair.Explain("tree_rb_color_of_current_change_to_black", Marks);
        if (isRoot)
            repair.Mention("tree_rb_color_root_to_black");
        else
            repair.Mention("tree_rb_restore_balance_simple_presentation", key);
    }
}
