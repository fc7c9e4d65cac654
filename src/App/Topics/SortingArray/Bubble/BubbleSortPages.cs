using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.SortingArray;

/// <summary>What the code view explains about bubble sort.</summary>
public static class BubbleSortPages
{
    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.BubbleSort,
        Title("game_title_bubble"),
        Text("bubble_code_passes"),
        Snippet(1),
        Text("sort_code_swap"),
        Snippet(3),
        Text("bubble_code_early"),
        Snippet(4));
}
