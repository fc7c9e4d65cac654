using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.HeapSort;

/// <summary>What the info dialog and the code view explain about heap sort.</summary>
public static class HeapSortPages
{
    public static IReadOnlyList<InfoTab> CreateInfo() =>
    [
        new(TextLookup.Get("heap_sort_tab_info"), CheckTheCodeContent.InDialog(CodeTopic.HeapSort,
            Title("heap_info_tree_title"),
            Text("heap_info_tree"),
            Values("9 7 8 3 5 1"),
            Trees("9 7 8 3 5 1"),
            Text("heap_info_tree_indices"),
            Title("heap_info_heap_title"),
            Text("heap_info_heap"),
            Text("heap_info_heap_front"),
            Note("heap_info_heap_note"),
            Title("heap_info_use_title"),
            Text("heap_info_use"),
            Note("heap_info_use_note"))),
        new(TextLookup.Get("heap_sort_tab_algo"), CheckTheCodeContent.InDialog(CodeTopic.HeapSort,
            Title("heap_info_sink_title"),
            Text("heap_info_sink"),
            Trees("2* 9 8 3 5", "9 2* 8 3 5", "9 5 8 3 2*"),
            Text("heap_info_sink_code"),
            Snippet(4),
            Title("heap_info_build_title"),
            Text("heap_info_build"),
            Snippet(2),
            Text("heap_info_build_order"),
            Title("heap_info_sort_title"),
            Text("heap_info_sort"),
            Values("9* 5 8 3 2*", "2* 5 8 3 9!", "8 5 2 3 9!"),
            Snippet(3),
            Text("heap_info_sort_end"),
            Title("heap_info_cost_title"),
            Text("heap_info_cost"),
            Text("heap_info_cost_build"),
            Note("heap_info_cost_note"))),
    ];

    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.HeapSort,
        Title("game_title_heap"),
        Text("heap_code_sort"),
        Snippet(1),
        Text("heap_code_sift_down"),
        Snippet(4),
        Text("sort_code_swap"),
        Snippet(6));
}
