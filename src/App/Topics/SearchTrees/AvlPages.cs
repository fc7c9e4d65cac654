using static Merovane.App.PanelElement;
using static Merovane.App.Topics.SearchTrees.TreeExampleCase;
using static Merovane.App.Topics.SearchTrees.TreeExamples;

namespace Merovane.App.Topics.SearchTrees;

/// <summary>What the info dialog and the code view explain about AVL trees.</summary>
public static class AvlPages
{
    public static IReadOnlyList<InfoTab> CreateInfo() =>
    [
        new(TextLookup.GetPlain("tree_info_dialog_tab_name_1"), CheckTheCodeContent.InDialog(CodeTopic.Avl,
            Title("avl_info_balance_title"),
            Text("avl_info_balance"),
            Trees("50:1 27:−1 71:0 - 38:0"),
            Text("avl_info_balance_rule"),
            Note("avl_info_height_note"),
            Title("avl_info_rotation_title"),
            Text("avl_info_rotation"),
            Trees("30* 20 - 10", "20 10 30*"),
            Text("avl_info_rotation_order"),
            Snippet(7),
            Title("avl_info_inner_title"),
            Text("avl_info_inner"),
            Trees("40 20 50 10 30*", "20 10 40 - - 30* 50"),
            Text("avl_info_inner_order"),
            Title("avl_info_cost_title"),
            Text("avl_info_cost"))),
        new(TextLookup.GetPlain("tree_info_dialog_tab_name_2"), CheckTheCodeContent.InDialog(CodeTopic.Avl,
            Title("avl_info_insert_title"),
            Text("avl_info_insert"),
            Snippet(2),
            Title("avl_info_single_title"),
            Text("avl_info_single"),
            Trees("30*:2 20:1 - 10:0", "20:0 10:0 30:0"),
            Title("avl_info_double_title"),
            Text("avl_info_double"),
            Trees("30*:2 10:−1 - - 20:0", "30*:2 20:1 - 10:0", "20:0 10:0 30:0"),
            Snippet(5)),
            CheckTheCodeContent.InDialog(CodeTopic.Avl,
            Title("avl_info_examples_title"),
            Text("avl_info_examples"),
            Example(AvlSingleRightRotation), Example(AvlSingleLeftRotation), Example(AvlLeftRightRotation), Example(AvlRightLeftRotation),
            Title("avl_info_reparenting_title"),
            Text("avl_info_reparenting"),
            Example(SingleRightRotationReparenting), Example(SingleLeftRotationReparenting),
            Example(LeftRightRotationReparenting), Example(RightLeftRotationReparenting))),
        new(TextLookup.GetPlain("tree_info_dialog_tab_name_3"), CheckTheCodeContent.InDialog(CodeTopic.Avl,
            Title("avl_info_delete_title"),
            Text("avl_info_delete"),
            Snippet(3),
            Text("avl_info_delete_chain")),
            CheckTheCodeContent.InDialog(CodeTopic.Avl,
            Title("avl_info_examples_title"),
            Text("avl_info_delete_examples"),
            Example(AvlSingleRightRotationAfterDeletion), Example(AvlSingleLeftRotationAfterDeletion),
            Example(AvlLeftRightRotationAfterDeletion), Example(AvlRightLeftRotationAfterDeletion))),
    ];

    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.Avl,
        Title("game_title_avl_insert_delete"),
        Text("avl_code_node"),
        Snippet(1),
        Snippet(8),
        Text("avl_code_insert"),
        Snippet(2),
        Snippet(3),
        Text("avl_code_balance"),
        Snippet(4),
        Text("avl_code_rotate"),
        Snippet(6),
        Snippet(7));
}
