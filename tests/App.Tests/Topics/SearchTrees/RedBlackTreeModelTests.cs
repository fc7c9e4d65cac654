using Merovane.App.Topics.SearchTrees;

namespace Merovane.App.Tests.Topics.SearchTrees;

public sealed class RedBlackTreeModelTests
{
    /// <summary>Keys to insert, one more that is inserted or (negative) deleted, and the steps of that in both presentations, without "tree_rb_".</summary>
    public static readonly TheoryData<int[], int, string, string> Operations = new()
    {
        { [], 10, "new, color_root_to_black", "new, color_root_to_black" },
        { [20, 10], 30, "new", "new" },
        // The uncle is red.
        {
            [20, 10, 30], 5,
            """
            new, show_red_property_violation_message, show_labels_pgu, describe_situation_for_fix_insert_case_1, color_swap_for_pug,
            move_up_to_grandparent_new_current, recolor_root_black_after_rebalancing, balanced_now
            """,
            "new, show_red_property_violation_message_simple_presentation 5 10, color_swap_for_pug_simple_presentation 10 30 20, color_root_to_black"
        },
        {
            [10, 20], 30,
            "new, show_red_property_violation_message, show_labels_pgu, describe_situation_for_fix_insert_case_3, color_swap_for_gp, + rotation, balanced_now",
            "new, show_red_property_violation_message_simple_presentation 30 20, color_swap_for_gp_simple_presentation 20 10, rotation"
        },
        // The two red nodes are named twice, the second time the other way round.
        {
            [30, 10], 20,
            """
            new, show_red_property_violation_message, show_labels_pgu, describe_situation_for_fix_insert_case_2, parent_becomes_new_current, rotation,
            connect_parent_to_grandparent_after_rotation + link, describe_situation_for_fix_insert_case_3, color_swap_for_gp, + rotation, balanced_now
            """,
            """
            new, show_red_property_violation_message_simple_presentation 20 10, rotation, link,
            show_red_property_violation_message_simple_presentation 10 20, color_swap_for_gp_simple_presentation 20 30, rotation
            """
        },
        { [20], -20, "gone", "gone" },
        { [20, 10, 30], -10, "gone, balanced_after_deletion", "gone" },
        {
            [20, 10, 30, 5], -10,
            """
            gone, show_nil_nodes_to_check_black_nodes_on_every_path, show_paths_with_lack_black_node, color_change_easy_fix_restore_balance 5
            """,
            "gone, restore_balance_simple_presentation 5"
        },
        // The successor of the root was red and has its colour.
        { [20, 10, 30], -20, "replaced, color_root_to_black, balanced_after_deletion", "replaced, color_root_to_black" },
        // All three nodes are black.
        {
            [20, 10, 30, 40, -40], -10,
            """
            gone, show_nil_nodes_to_check_black_nodes_on_every_path, show_path_with_double_black_node, show_double_black_node_label_c,
            show_markers_s_and_p, fix_delete_case_2, hide_nil_nodes, sibling_recolored_red, status_of_double_black_transfer_to_parent,
            balanced_after_fix_deletion
            """,
            "gone, recolor_last_sibling_to_red 30"
        },
        // The sibling is red: after a turn there is a black one.
        {
            [20, 10, 40, 30, 50, 60, -60], -10,
            """
            gone, show_nil_nodes_to_check_black_nodes_on_every_path, show_path_with_double_black_node, show_double_black_node_label_c,
            show_markers_s_and_p, fix_delete_case_1, hide_nil_nodes, sibling_black_parent_red, rotation,
            right_child_of_parent_becomes_sibling, fix_delete_case_2, sibling_recolored_red, parent_is_current_now,
            color_of_current_change_to_black, balanced_after_fix_deletion
            """,
            """
            gone, recolor_sibling_to_black_and_parent_to_red 40 20, rotation, recolor_sibling_to_red 30, restore_balance_simple_presentation 20
            """
        },
        // The sibling has a red child on the inner side.
        {
            [20, 10, 40, 30], -10,
            """
            gone, show_nil_nodes_to_check_black_nodes_on_every_path, show_path_with_double_black_node, show_double_black_node_label_c,
            show_markers_s_and_p, fix_delete_case_3_red_left, hide_nil_nodes, change_sibling_left_child_to_black_and_sibling_to_red, rotation, link,
            after_rotation_right_child_of_parent_becomes_new_sibling, fix_delete_case_4_current_left,
            sibling_to_parent_color_parent_and_right_child_to_black, + rotation, balanced_after_fix_deletion
            """,
            """
            gone, change_sibling_left_child_to_black_and_sibling_to_red_simple_presentation 30 40, rotation, link,
            sibling_to_parent_color_parent_and_right_child_to_black_simple_presentation 30 20 40, rotation
            """
        },
    };

    [Theory, MemberData(nameof(Operations))]
    public void Each_repair_is_explained_in_its_order(int[] keys, int operation, string detailed, string simple)
    {
        var start = (RedBlackTreeModel)keys.Aggregate((TreeModel)new RedBlackTreeModel(), static (tree, key) => Operate(tree, key));
        Assert.Equal(Words(detailed), Words(Read(start, operation)));
        Assert.Equal(Words(simple), Words(Read(start with { IsDetailed = false }, operation)));
    }

    /// <summary>Both presentations do the same. The tree that is reported last is the one that is returned.</summary>
    [Fact]
    public void A_tree_holds_what_a_sorted_set_holds_and_stays_red_and_black()
    {
        var random = new Random(7);
        var expected = new SortedSet<int>();
        var (detailed, simple) = (new RedBlackTreeModel(), new RedBlackTreeModel { IsDetailed = false });
        for (var i = 0; i < 3000; i++)
        {
            var key = random.Next(100);
            var isInsertion = random.Next(2) == 0;
            _ = isInsertion ? expected.Add(key) : expected.Remove(key);
            detailed = Do(detailed);
            simple = Do(simple);
            Assert.Equal(detailed.Root, simple.Root);
            Assert.Equal(expected, ReadInOrder(detailed.Root));
            Assert.True(detailed.Root is null or { IsBlack: true });
            CountBlackNodes(detailed.Root);

            RedBlackTreeModel Do(RedBlackTreeModel tree)
            {
                TreeModel? last = null;
                var after = isInsertion ? tree.Insert(key, (_, reported) => last = reported) : tree.Delete(key, (_, reported) => last = reported);
                Assert.Equal(after, last ?? tree);
                return (RedBlackTreeModel)after;
            }
        }
    }

    private static TreeModel Operate(TreeModel tree, int operation, TreeReport? report = null) =>
        operation < 0 ? tree.Delete(-operation, report) : tree.Insert(operation, report);

    private static string Read(TreeModel tree, int operation)
    {
        var steps = new List<string>();
        Operate(tree, operation, (happened, _) => steps.Add(Describe(happened)));
        return string.Join(", ", steps);
    }

    private static string Describe(TreeEvent happened) => happened switch
    {
        NodeCreatedEvent => "new",
        NodeDeletedEvent => "gone",
        NodeReplacedBySuccessorEvent => "replaced",
        RotationEvent => "rotation",
        LeftChildSetEvent or RightChildSetEvent => "link",
        RedBlackEventPack pack => $"{pack.Key?["tree_rb_".Length..]} {string.Join(' ', pack.Arguments)} {(pack.Change is null ? "" : $"+ {Describe(pack.Change)}")}",
        _ => throw new ArgumentException($"{happened}"),
    };

    private static string[] Words(string steps) => steps.Split(' ', ',', '\n').Where(static word => word != "").ToArray();

    /// <summary>Equally many on every path; no red node below a red one.</summary>
    private static int CountBlackNodes(TreeModelNode? node)
    {
        if (node is null)
            return 0;
        Assert.True(node.IsBlack || node is { Left: null or { IsBlack: true }, Right: null or { IsBlack: true } });
        var count = CountBlackNodes(node.Left);
        Assert.Equal(count, CountBlackNodes(node.Right));
        return count + (node.IsBlack ? 1 : 0);
    }

    private static IEnumerable<int> ReadInOrder(TreeModelNode? node) =>
        node is null ? [] : [.. ReadInOrder(node.Left), node.Key, .. ReadInOrder(node.Right)];
}
