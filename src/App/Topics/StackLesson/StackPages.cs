using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.StackLesson;

/// <summary>What the info dialog, the code view and the note on the head explain about stacks.</summary>
internal static class StackPages
{
    public static IReadOnlyList<InfoTab> CreateInfo() =>
    [
        new(TextLookup.Get("stack_ds_info_dialog_tab_name_1"), CheckTheCodeContent.InDialog(CodeTopic.Stack,
            Title("stack_lifo_title"),
            Text("stack_info_idea"),
            Values("7 4 2*", "7 4 2 9*", "7 4 2*"),
            Text("stack_info_operations"),
            Title("stack_info_use_title"),
            Text("stack_info_use"),
            Text("stack_info_calls"),
            Title("stack_info_brackets_title"),
            Text("stack_info_brackets"),
            Snippet(4),
            Note("stack_info_brackets_note"))),
        new(TextLookup.Get("stack_ds_info_dialog_tab_name_2"), CheckTheCodeContent.InDialog(CodeTopic.Stack,
            Title("stack_name_array"),
            Text("stack_info_array"),
            Snippet(1),
            Text("stack_info_array_full"),
            Title("stack_name_list"),
            Text("stack_info_list"),
            Snippet(2),
            Snippet(3),
            Title("stack_info_compare_title"),
            Text("stack_info_compare"),
            Note("stack_info_compare_note"))),
    ];

    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.Stack,
        Title("stack_name_array"),
        Text("stack_info_array"),
        Snippet(1),
        Title("stack_name_list"),
        Text("stack_info_list"),
        Snippet(2),
        Snippet(3),
        Title("stack_info_brackets_title"),
        Text("stack_info_brackets"),
        Snippet(4));

    public static CheckTheCodeContent CreateHeadNote() => CheckTheCodeContent.InNote(CodeTopic.StackSnippet,
        Title("stack_note_head_title"),
        Text("stack_note_head_push"),
        Snippet(1),
        Text("stack_note_head_pop"),
        Snippet(2));
}
