using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.Sorting;

/// <summary>What the info dialog and the code view explain about selection sort.</summary>
public static class SelectionSortPages
{
    public static IReadOnlyList<InfoTab> CreateInfo() =>
    [
        new("", CheckTheCodeContent.InDialog(CodeTopic.SelectionSort,
            Title("selection_info_title"),
            Text("selection_info_idea"),
            Values("3 1* 4 2", "1! 3 4 2*", "1! 2! 4 3*", "1! 2! 3! 4!"),
            Text("selection_info_code"),
            Snippet(1),
            Title("selection_info_minimum_title"),
            Text("selection_info_minimum"),
            Snippet(2),
            Title("selection_info_cost_title"),
            Text("selection_info_cost"),
            Text("selection_info_cost_swaps"),
            Title("selection_info_use_title"),
            Text("selection_info_use"))),
    ];

    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.SelectionSort,
        Title("game_title_selection"),
        Text("selection_code_passes"),
        Text("selection_code_minimum"),
        Snippet(1),
        Text("sort_code_swap"),
        Snippet(3));
}
