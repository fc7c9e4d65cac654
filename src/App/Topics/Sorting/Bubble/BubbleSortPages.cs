using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.Sorting;

/// <summary>What the info dialog and the code view explain about bubble sort.</summary>
public static class BubbleSortPages
{
    public static IReadOnlyList<InfoTab> CreateInfo() =>
    [
        new(TextLookup.Get("bubble_info_tab_name"),
            Page(
                Title("bubble_info_passes_title"),
                Text("bubble_info_passes"),
                Snippet(1),
                Note("bubble_info_passes_note")),
            Page(
                Title("bubble_info_pass_title"),
                Text("bubble_info_pass"),
                Values("4* 1* 3 2", "1 4* 3* 2", "1 3 4* 2*", "1 3 2 4!"),
                Text("bubble_info_pass_result"),
                Snippet(2)),
            Page(
                Title("bubble_info_early_title"),
                Text("bubble_info_early"),
                Snippet(4),
                Note("bubble_info_early_note"))),
        new(TextLookup.Get("bubble_additional_tab_name"),
            Page(
                Title("bubble_info_cost_title"),
                Text("bubble_info_cost"),
                Text("bubble_info_cost_square"),
                Text("bubble_info_cost_cases")),
            Page(
                Title("bubble_info_use_title"),
                Text("bubble_info_use"),
                Snippet(3),
                Note("bubble_info_use_note"))),
    ];

    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.BubbleSort,
        Title("game_title_bubble"),
        Text("bubble_code_passes"),
        Snippet(1),
        Text("sort_code_swap"),
        Snippet(3),
        Text("bubble_code_early"),
        Snippet(4));

    private static CheckTheCodeContent Page(params PanelElement[] elements) => CheckTheCodeContent.InDialog(CodeTopic.BubbleSort, elements);
}
