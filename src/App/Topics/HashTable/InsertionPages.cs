using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.HashTable;

/// <summary>What the info dialog and the code view explain about hash tables and how they are filled.</summary>
internal static class InsertionPages
{
    public static IReadOnlyList<InfoTab> CreateInfo() =>
    [
        new(TextLookup.GetPlain("hash_table_info_dialog_tab_name_1"), Page(
            Title("hash_info_idea_title"),
            Text("hash_info_idea"),
            SnippetNoSyntax(1),
            Text("hash_info_find"),
            Title("hash_info_cost_title"),
            Text("hash_info_cost"),
            Text("hash_info_worst"),
            Title("hash_info_use_title"),
            Text("hash_info_use"),
            Note("hash_info_use_note"))),
        new(TextLookup.GetPlain("hash_table_info_dialog_tab_name_2"), Page(
            Title("hash_info_function_title"),
            Text("hash_info_function"),
            Text("hash_info_function_letters"),
            SnippetNoSyntax(2),
            Text("hash_info_function_order"),
            Title("hash_info_slot_title"),
            Text("hash_info_slot"),
            Snippet(3),
            Text("hash_info_sign"),
            Note("hash_info_function_note"))),
        new(TextLookup.GetPlain("hash_table_info_dialog_tab_name_3"), Page(
            Title("hash_info_collision_title"),
            Text("hash_info_collision"),
            List("Ir", "Li", "Xe"),
            Text("hash_info_front"),
            SnippetNoSyntax(3),
            Title("hash_info_twice_title"),
            Text("hash_info_twice"),
            Snippet(5),
            Note("hash_info_twice_note"))),
    ];

    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.HashTableInsert,
        Title("game_title_hash_table_inserting"),
        Text("hash_code_item"),
        Snippet(1),
        Snippet(2),
        Text("hash_code_index"),
        Method(3),
        Text("hash_code_find"),
        Method(4),
        Text("hash_code_put"),
        Method(5));

    private static CheckTheCodeContent Page(params PanelElement[] elements) => CheckTheCodeContent.InDialog(CodeTopic.HashTableInsert, PseudoCodeTopic.HashTable, elements);
}
