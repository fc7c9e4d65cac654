using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.Sorting;

/// <summary>What the info dialog and the code view explain about insertion sort.</summary>
public static class InsertionSortPages
{
    public static IReadOnlyList<InfoTab> CreateInfo() =>
    [
        new("", CheckTheCodeContent.InDialog(CodeTopic.InsertionSort,
            Title("insertion_info_title"),
            Text("insertion_info_idea"),
            Values("3 | 1* 4 2", "1 3 | 4* 2", "1 3 4 | 2*", "1! 2! 3! 4!"),
            Text("insertion_info_code"),
            Snippet(1),
            Title("insertion_info_insert_title"),
            Text("insertion_info_insert"),
            Snippet(2),
            Title("insertion_info_cost_title"),
            Text("insertion_info_cost"),
            Text("insertion_info_cost_reverse"),
            Title("insertion_info_use_title"),
            Text("insertion_info_use"),
            Note("insertion_info_use_note"))),
    ];

    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.InsertionSort,
        Title("game_title_insertion"),
        Text("insertion_code_values"),
        Text("insertion_code_insert"),
        Snippet(1));
}
