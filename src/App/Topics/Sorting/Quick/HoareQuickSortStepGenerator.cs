using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.Sorting;

/// <summary>The steps of quick sort with Hoare's partition.</summary>
public static class HoareQuickSortStepGenerator
{
    public static void Generate(List<int> values, SortBoard board, StepTable steps)
    {
        HoareQuickSortAlgorithm.Sort(values,
            onFocus: (low, high) => steps.Add("quick_sort_focus_items", Together(board.HideMarks(), board.FocusOnRange(low, high))),
            onPivotChosen: i => steps.Add("hoare_show_pivot", board.ItemLabel.ShowAt(i)),
            onShowLeftPointer: i => steps.Add("hoare_show_left_pointer", board.LeftPointer.ShowAt(i)),
            onShowRightPointer: i => steps.Add("hoare_show_right_pointer", board.RightPointer.ShowAt(i)),
            onLeftPointerMoved: (i, isElementDetected) => steps.Add(
                isElementDetected ? "hoare_left_pointer_found_element" : "hoare_move_left_pointer", board.LeftPointer.MoveTo(i, 0.75f)),
            onRightPointerMoved: (i, isElementDetected, isLimitReached, isCrossed) => steps.Add(
                isCrossed ? "hoare_right_pointer_cross_left_pointer"
                : isLimitReached ? "hoare_right_pointer_reaches_the_start_segment"
                : isElementDetected ? "hoare_right_pointer_found_element"
                : "hoare_move_right_pointer",
                board.RightPointer.MoveTo(i, 0.75f)),
            onSwap: (i, j) => steps.Add("hoare_swap", SwapWithLabel(i, j)),
            onPartitioned: (i, low, high) => steps.Add("hoare_show_brackets", Together(
                board.HideMarks(), board.Embrace(board.SortedBracket, low, i), board.Embrace(board.GreaterBracket, i + 1, high))),
            onSingleElement: i => steps.Add("hoare_show_sorted_element", board.Row.Tint(i, Palette.Done)),
            onTwoElementsSorted: (i, j) => steps.Add("hoare_show_two_sorted_element",
                Together(board.Row.Tint(i, Palette.Done), board.Row.Tint(j, Palette.Done))),
            onFinished: () => steps.Add("hoare_sorted_array", Together(board.HideMarks(), board.FocusOnAll(), board.TintAll(Palette.Paper))));

        // The pivot takes its label along.
        Animation SwapWithLabel(int from, int to) => done =>
        {
            var swap = board.Swap(from, to);
            if (board.ItemLabel.Index == from)
                swap = Together(board.ItemLabel.Hide(), swap).Then(board.ItemLabel.ShowAt(to));
            swap(done);
        };
    }
}
