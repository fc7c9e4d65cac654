using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.QueueLesson;

/// <summary>What the info dialog, the code view and the note on the ring explain about queues.</summary>
internal static class QueuePages
{
    public static IReadOnlyList<InfoTab> CreateInfo() =>
    [
        new(TextLookup.Get("queue_ds_info_dialog_tab_name_1"), CheckTheCodeContent.InDialog(CodeTopic.Queue,
            Title("queue_fifo_title"),
            Text("queue_info_idea"),
            Values("7* 4 2", "7* 4 2 9", "4* 2 9"),
            Text("queue_info_operations"),
            Title("queue_info_use_title"),
            Text("queue_info_use"),
            Text("queue_info_search"),
            Note("queue_info_use_note"))),
        new(TextLookup.Get("queue_ds_info_dialog_tab_name_2"), CheckTheCodeContent.InDialog(CodeTopic.Queue,
            Title("queue_name_array"),
            Text("queue_info_array"),
            Snippet(1),
            Note("queue_info_array_note"),
            Title("queue_name_list"),
            Text("queue_info_list"),
            Snippet(2),
            Snippet(3),
            Note("queue_info_list_note"))),
    ];

    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.Queue,
        Title("queue_name_array"),
        Text("queue_info_array"),
        Snippet(1),
        Title("queue_name_list"),
        Text("queue_info_list"),
        Snippet(2),
        Snippet(3));

    public static CheckTheCodeContent CreateRingNote() => CheckTheCodeContent.InNote(CodeTopic.QueueSnippet,
        Title("queue_note_ring_title"),
        Text("queue_note_ring"),
        Snippet(1),
        Text("queue_note_ring_remainder"),
        Snippet(2),
        Text("queue_note_ring_count"));
}
