using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.SortingArray;

/// <summary>The steps of quick sort with Hoare's partition.</summary>
public sealed class HoareQuickSortStepGenerator(SortView view) : SortStepGenerator(view)
{
    private const float Duration = 0.25f;

    protected override void Generate(List<int> values, SortArray array, StepTable steps)
    {
        array.SortedBrackets.Text = TextLookup.Get("bracket_less_or_equal_pivot");
        array.SortedBrackets2.Text = TextLookup.Get("bracket_greater_than_pivot_or_equal");
        HoareQuickSortAlgorithm.Sort(values,
            onFocus: (prevLow, prevHigh, low, high) => steps.Add("quick_sort_focus_items", array.RememberMarks,
                forward: Together(array.HideMarks(), array.FocusManyItems(low, high)),
                back: marks => Together(marks, array.FocusManyItems(prevLow, prevHigh))),

            onPivotChosen: i => steps.Add("hoare_show_pivot",
                forward: array.ShowItemLabelAt(i),
                back: array.HideItemLabel()),

            onShowLeftPointer: i => steps.Add("hoare_show_left_pointer",
                forward: array.ShowGreaterEqualPivotPointerAt(i),
                back: array.HideGreaterEqualPivotPointer()),

            onShowRightPointer: i => steps.Add("hoare_show_right_pointer",
                forward: array.ShowLessPivotPointerAt(i),
                back: array.HideLessPivotPointer()),

            onLeftPointerMoved: (prevI, i, isElementDetected, _) => steps.Add(
                isElementDetected ? "hoare_left_pointer_found_element" : "hoare_move_left_pointer",
                forward: array.MoveGreaterEqualPivotPointerTo(i),
                back: array.MoveGreaterEqualPivotPointerTo(prevI)),

            onRightPointerMoved: (prevI, i, isElementDetected, isLimitReached, isCrossed) => steps.Add(
                isCrossed ? "hoare_right_pointer_cross_left_pointer"
                : isLimitReached ? "hoare_right_pointer_reaches_the_start_segment"
                : isElementDetected ? "hoare_right_pointer_found_element"
                : "hoare_move_right_pointer",
                forward: array.MoveLessPivotPointerTo(i),
                back: array.MoveLessPivotPointerTo(prevI)),

            onSwap: (i, j) => steps.Add("hoare_swap",
                forward: SwapWithLabel(array, i, j),
                back: SwapWithLabel(array, j, i)),

            onPartitioned: (i, low, high) => steps.Add("hoare_show_brackets", array.RememberMarks,
                forward: Together(array.HideMarks(), array.ExpandSortedBrackets(low, i), array.ShowSortedBrackets2For(i + 1, high)),
                back: marks => marks),

            onSingleElement: i => steps.Add("hoare_show_sorted_element",
                forward: array.SetItemColor(i, Palette.Done, Duration),
                back: array.SetItemColor(i, Palette.Paper, Duration)),

            onTwoElementsSorted: (i, j) => steps.Add("hoare_show_two_sorted_element",
                forward: Together(array.SetItemColor(i, Palette.Done, Duration), array.SetItemColor(j, Palette.Done, Duration)),
                back: Together(array.SetItemColor(i, Palette.Paper, Duration), array.SetItemColor(j, Palette.Paper, Duration))),

            onFinished: (low, high) => steps.Add("hoare_sorted_array", array.RememberMarks,
                forward: Together(array.HideMarks(), array.FocusAllItems(), array.SetAllItemColors(Palette.Paper, Duration)),
                back: marks => Together(marks, array.FocusManyItems(low, high), array.SetAllItemColors(Palette.Done, Duration))));
    }

    /// <summary>The pivot takes its label along.</summary>
    private static Animation SwapWithLabel(SortArray array, int from, int to) => done =>
    {
        var swap = array.Swap(from, to);
        if (array.ItemLabel.GetIndex() == from)
            swap = Together(array.HideItemLabel(), swap).Then(array.ShowItemLabelAt(to));
        swap(done);
    };
}
