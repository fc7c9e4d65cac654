using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.SortingArray;

/// <summary>What the code view explains about selection sort.</summary>
public static class SelectionSortPages
{
    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.SelectionSort,
        Title("game_title_selection"),
        Text("selection_code_passes"),
        Snippet(1),
        Text("selection_code_minimum"),
        Snippet(2),
        Text("sort_code_swap"),
        Snippet(3));
}
