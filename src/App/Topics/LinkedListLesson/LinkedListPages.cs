using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.LinkedListLesson;

/// <summary>What the info dialog and the code view explain about linked lists.</summary>
public static class LinkedListPages
{
    public static IReadOnlyList<InfoTab> CreateInfo() =>
    [
        new(TextLookup.Get("list_ds_info_dialog_tab_name_1"),
            Page(
                Title("linked_list_info_node_title"),
                Text("linked_list_info_node"),
                List("A", "B", "C"),
                Snippet(1),
                Text("linked_list_info_node_memory")),
            Page(
                Title("linked_list_info_head_title"),
                Text("linked_list_info_head"),
                Snippet(2),
                Note("linked_list_tip_head_crucial")),
            Page(
                Title("linked_list_info_change_title"),
                Text("linked_list_info_insert"),
                Snippet(5),
                Text("linked_list_info_delete"),
                Snippet(8),
                Note("linked_list_info_delete_note"))),
        new(TextLookup.Get("list_ds_info_dialog_tab_name_2"),
            Page(
                Title("linked_list_info_cost_title"),
                Text("linked_list_info_cost_beginning"),
                Text("linked_list_info_cost_elsewhere")),
            Page(
                Title("linked_list_info_tail_title"),
                Text("linked_list_info_tail"),
                Snippet(10),
                Text("linked_list_info_tail_delete"),
                Note("linked_list_info_tail_note")),
            Page(
                Title("linked_list_info_use_title"),
                Text("linked_list_info_use"))),
    ];

    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.LinkedList,
        Title("game_title_linked_list"),
        Text("linked_list_code_node"),
        Snippet(1),
        Text("linked_list_code_print"),
        Snippet(2),
        Text("linked_list_code_insert"),
        Snippet(3),
        Method(4),
        Method(6),
        Text("linked_list_code_delete"),
        Method(7),
        Method(8),
        Text("linked_list_code_tail"),
        Snippet(9));

    private static CheckTheCodeContent Page(params PanelElement[] elements) => CheckTheCodeContent.InDialog(CodeTopic.LinkedList, elements);
}
