using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.SearchTrees;

/// <summary>What the info dialog and the code view explain about plain search trees.</summary>
public static class BstPages
{
    public static IReadOnlyList<InfoTab> CreateInfo() =>
    [
        new(TextLookup.GetPlain("tree_info_dialog_tab_name_1"), CheckTheCodeContent.InDialog(CodeTopic.Bst,
            Title("bst_info_order_title"),
            Text("bst_info_order"),
            Trees("50 27 71 14 38 63 88"),
            Text("bst_info_order_everywhere"),
            Title("bst_info_search_title"),
            Text("bst_info_search"),
            Trees("50* 27* 71 14 38* 63 88"),
            Snippet(2),
            Text("bst_info_search_end"),
            Title("bst_info_cost_title"),
            Text("bst_info_cost"),
            Text("bst_info_chain"),
            Trees("10 - 20 - - - 30"),
            Text("bst_info_chain_cost"),
            Note("bst_info_chain_note"),
            Title("bst_info_use_title"),
            Text("bst_info_use"))),
        new(TextLookup.GetPlain("tree_info_dialog_tab_name_2"), CheckTheCodeContent.InDialog(CodeTopic.Bst,
            Title("bst_info_insert_title"),
            Text("bst_info_insert"),
            Trees("50* 27* 71 14 38!"),
            Snippet(3),
            Text("bst_info_insert_code"),
            Note("bst_info_insert_note"),
            Title("bst_info_shape_title"),
            Text("bst_info_shape"),
            Trees("20 10 30", "30 10 - - 20", "10 - 20 - - - 30"))),
        new(TextLookup.GetPlain("tree_info_dialog_tab_name_3"), CheckTheCodeContent.InDialog(CodeTopic.Bst,
            Title("bst_info_delete_title"),
            Text("bst_info_delete"),
            Trees("50 27 71* - - 63", "50 27 63"),
            Text("bst_info_delete_code"),
            Snippet(5),
            Title("bst_info_two_title"),
            Text("bst_info_two"),
            Trees("50* 27 71 14 38 63 88", "63 27 71 14 38 - 88"),
            Text("bst_info_two_code"),
            Snippet(7),
            Text("bst_info_two_then"),
            Snippet(6),
            Title("bst_info_delete_all_title"),
            Text("bst_info_delete_all"),
            Snippet(4))),
    ];

    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.Bst,
        Title("game_title_bst_insert_delete"),
        Text("bst_code_node"),
        Snippet(1),
        Text("bst_code_search"),
        Snippet(2),
        Text("bst_code_insert"),
        Snippet(3),
        Text("bst_code_delete"),
        Snippet(4),
        Text("bst_code_smallest"),
        Snippet(7));
}
