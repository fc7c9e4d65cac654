using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.HeapSort;

/// <summary>What the code view explains about heap sort.</summary>
public static class HeapSortPages
{
    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.HeapSort,
        Title("game_title_heap"),
        Text("heap_code_sort"),
        Snippet(1),
        Text("heap_code_sift_down"),
        Snippet(4),
        Text("sort_code_swap"),
        Snippet(6));
}
