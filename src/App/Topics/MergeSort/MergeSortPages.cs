using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.MergeSort;

/// <summary>What the info dialog and the code view explain about merge sort.</summary>
public static class MergeSortPages
{
    public static IReadOnlyList<InfoTab> CreateInfo() =>
    [
        new("", CheckTheCodeContent.InDialog(CodeTopic.MergeSort,
            Title("merge_info_title"),
            Text("merge_info_idea"),
            Values("1* 5 8 | 2* 3 4", "5* 8 | 2* 3 4", "1! 2! 3! 4! 5! 8!"),
            Text("merge_info_merge"),
            Title("merge_info_halves_title"),
            Text("merge_info_halves"),
            Values("8 5 1 2", "8 5 | 1 2", "8 | 5 | 1 | 2", "5 8 | 1 2", "1! 2! 5! 8!"),
            Snippet(1),
            Title("merge_info_cost_title"),
            Text("merge_info_cost"),
            Text("merge_info_cost_space"),
            Note("merge_info_cost_note"))),
    ];

    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.MergeSort,
        Title("game_title_merge"),
        Text("merge_code_sort"),
        Snippet(1),
        Text("merge_code_merge"),
        Snippet(2));
}
