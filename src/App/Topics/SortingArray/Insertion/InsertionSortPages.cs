using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.SortingArray;

/// <summary>What the code view explains about insertion sort.</summary>
public static class InsertionSortPages
{
    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.InsertionSort,
        Title("game_title_insertion"),
        Text("insertion_code_values"),
        Snippet(1),
        Text("insertion_code_insert"),
        Snippet(2));
}
