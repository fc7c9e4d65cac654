using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.ArrayLesson;

/// <summary>What the info dialog, the code view and the note on memory explain about arrays.</summary>
internal static class ArrayPages
{
    public static IReadOnlyList<InfoTab> CreateInfo() =>
    [
        new(TextLookup.Get("array_ds_info_dialog_tab_name_1"),
            Page(
                Title("array_info_idea_title"),
                Text("array_info_idea"),
                Snippet(6),
                Text("array_info_static")),
            Page(
                Title("array_info_grow_title"),
                Text("array_info_grow"),
                Snippet(3),
                Text("array_info_grow_end"))),
        new(TextLookup.Get("array_ds_info_dialog_tab_name_2"),
            Page(
                Title("array_info_double_title"),
                Text("array_info_double"),
                SnippetNoSyntax(3),
                Text("array_info_double_sum"),
                Note("array_info_double_note")),
            Page(
                Title("array_info_choice_title"),
                Text("array_info_choice"),
                Note("array_info_choice_note"))),
    ];

    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.Array,
        Title("game_title_array"),
        Text("array_code_static"),
        Snippet(6),
        Title("array_code_dynamic_title"),
        Text("array_code_dynamic"),
        Snippet(1),
        Text("array_code_append"),
        Method(2),
        Text("array_code_grow"),
        Method(3),
        Text("array_code_insert"),
        Method(4),
        Text("array_code_delete"),
        Method(5));

    public static CheckTheCodeContent CreateMemoryNote() => new()
    {
        PanelStyle = PanelStyle.InfoDialog,
        PseudoCodeListingType = PseudoCodeTopic.ArrayDs,
        Elements =
        [
            Title("array_memory_title"),
            Text("array_memory_addresses"),
            SnippetNoSyntax(1),
            Text("array_memory_formula"),
            SnippetNoSyntax(2),
            Text("array_memory_note"),
        ],
    };

    private static CheckTheCodeContent Page(params PanelElement[] elements) => CheckTheCodeContent.InDialog(CodeTopic.Array, PseudoCodeTopic.ArrayDs, elements);
}
