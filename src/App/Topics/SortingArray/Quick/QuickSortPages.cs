using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.SortingArray;

/// <summary>What the code view explains about quick sort.</summary>
public static class QuickSortPages
{
    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.QuickSort,
        Title("quick_code_lomuto_title"),
        Text("quick_code_sort"),
        Snippet(1),
        Text("quick_code_lomuto"),
        Snippet(2),
        Title("quick_code_hoare_title"),
        Text("quick_code_hoare_sort"),
        Snippet(3),
        Text("quick_code_hoare"),
        Snippet(4),
        Title("quick_code_swap_title"),
        Text("sort_code_swap"),
        Snippet(5));
}
