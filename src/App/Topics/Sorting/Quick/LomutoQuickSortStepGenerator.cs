using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.Sorting;

/// <summary>The steps of quick sort with Lomuto's partition.</summary>
public static class LomutoQuickSortStepGenerator
{
    private const float LookDuration = 0.075f;

    public static void Generate(List<int> values, SortBoard board, StepTable steps)
    {
        LomutoQuickSortAlgorithm.Sort(values,
            onFocus: (low, high) => steps.Add("lomuto_focus_on_sorting_remaining_elements", board.FocusOnRange(low, high)),
            onPivotChosen: i => steps.Add("lomuto_show_pivot", board.ItemLabel.ShowAt(i)),
            onCompare: (before, i, value, pivot, partitionShown) => steps.Add(
                value >= pivot && partitionShown ? "lomuto_consider_item_partition_marker_shown" : "lomuto_consider_item", [i],
                Together(LookAway(before), Tint(i, Palette.Look))),
            onFirstGreaterOrEqual: i => steps.Add("lomuto_show_partition_pointer", board.PartitionPointer.ShowAt(i)),
            onSwapLess: (i, j) => steps.Add("lomuto_swap_callback", [i, j], Together(LookAway(j), board.Swap(i, j))),
            onLessAfterGreater: (low, before, i) => steps.Add("lomuto_move_partition_pointer",
                Together(board.PartitionPointer.MoveTo(i, 0.75f), board.Embrace(board.SortedBracket, low, before))),
            onLessInPlace: (low, i) => steps.Add("lomuto_show_less_pivot_brackets", Together(LookAway(i), board.Embrace(board.SortedBracket, low, i))),
            onSwapPivot: (i, pivot) => steps.Add("lomuto_swap_pivot", [i, pivot],
                Together(LookAway(pivot - 1), board.Swap(i, pivot), board.ItemLabel.Hide(), board.PartitionPointer.Hide())
                    .Then(board.Embrace(board.GreaterBracket, i + 1, pivot))),
            onPivotPlaced: i => steps.Add("lomuto_show_sorted_after_partition", Together(board.HideMarks(), board.Row.Tint(i, Palette.Done))),
            onSingleElement: i => steps.Add("lomuto_show_sorted_as_one_element_in_segment", board.Row.Tint(i, Palette.Done)),
            onFinished: () => steps.Add("lomuto_sorted_array", Together(board.FocusOnAll(), board.TintAll(Palette.Paper))));

        Animation LookAway(int i) => Tint(i, Palette.Paper);
        Animation Tint(int i, Color color) => i < 0 ? Nothing : board.Row.Tint(i, color, LookDuration);
    }
}
