using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.SortingArray;

/// <summary>The steps of quick sort with Lomuto's partition.</summary>
public sealed class LomutoQuickSortStepGenerator(SortView view) : SortStepGenerator(view)
{
    private const float LookDuration = 0.075f;
    private const float SortedDuration = 0.25f;

    protected override void Generate(List<int> values, SortArray array, StepTable steps)
    {
        array.SortedBrackets.Text = TextLookup.Get("bracket_less_than_pivot");
        array.SortedBrackets2.Text = TextLookup.Get("bracket_greater_than_pivot_or_equal");
        LomutoQuickSortAlgorithm.Sort(values,
            onFocus: (prevLow, prevHigh, low, high) => steps.Add("lomuto_focus_on_sorting_remaining_elements",
                forward: array.FocusManyItems(low, high),
                back: array.FocusManyItems(prevLow, prevHigh)),

            onPivotChosen: i => steps.Add("lomuto_show_pivot",
                forward: array.ShowItemLabelAt(i),
                back: array.HideItemLabel()),

            onCompare: (prevI, i, value, pivot, partitionShown) => steps.Add(
                value >= pivot && partitionShown ? "lomuto_consider_item_partition_marker_shown" : "lomuto_consider_item", [i],
                forward: Together(LookAway(prevI), LookAt(i)),
                back: Together(LookAt(prevI), LookAway(i))),

            onFirstGreaterOrEqual: i => steps.Add("lomuto_show_partition_pointer",
                forward: array.ShowPartitionPointerAt(i),
                back: array.HidePartitionPointer()),

            onSwapLess: (i, j) => steps.Add("lomuto_swap_callback", [i, j],
                forward: Together(LookAway(j), array.Swap(i, j)),
                back: Together(LookAt(j), array.Swap(j, i))),

            onLessAfterGreater: (low, _, prevI, i, _) => steps.Add("lomuto_move_partition_pointer",
                forward: Together(array.MovePartitionPointerTo(i), array.ExpandSortedBrackets(low, prevI)),
                back: Together(array.MovePartitionPointerTo(prevI), array.ExpandSortedBrackets(low, prevI - 1))),

            onLessInPlace: (low, i) => steps.Add("lomuto_show_less_pivot_brackets",
                forward: Together(LookAway(i), array.ExpandSortedBrackets(low, i)),
                back: Together(LookAt(i), array.ExpandSortedBrackets(low, i - 1))),

            onSwapPivot: (i, pivot) => steps.Add("lomuto_swap_pivot", [i, pivot], () => (Marks: array.RememberMarks(), Color: array.GetItemColor(pivot - 1)),
                forward: Together(LookAway(pivot - 1), array.Swap(i, pivot), array.HideItemLabel(), array.HidePartitionPointer())
                    .Then(array.ShowSortedBrackets2For(i + 1, pivot)),
                back: before => Together(before.Marks, array.SetItemColor(pivot - 1, before.Color, LookDuration), array.Swap(pivot, i))),

            onPivotPlaced: (i, _) => steps.Add("lomuto_show_sorted_after_partition", array.RememberMarks,
                forward: Together(array.HideMarks(), array.SetItemColor(i, Palette.Done, SortedDuration)),
                back: marks => Together(marks, array.SetItemColor(i, Palette.Paper, SortedDuration))),

            onSingleElement: i => steps.Add("lomuto_show_sorted_as_one_element_in_segment",
                forward: array.SetItemColor(i, Palette.Done, SortedDuration),
                back: array.SetItemColor(i, Palette.Paper, SortedDuration)),

            onFinished: (low, high) => steps.Add("lomuto_sorted_array",
                forward: Together(array.FocusAllItems(), array.SetAllItemColors(Palette.Paper, SortedDuration)),
                back: Together(array.FocusManyItems(low, high), array.SetAllItemColors(Palette.Done, SortedDuration))));

        Animation LookAt(int i) => Tint(i, Palette.Look);

        Animation LookAway(int i) => Tint(i, Palette.Paper);

        Animation Tint(int i, Color color) => i < 0 ? Nothing : array.SetItemColor(i, color, LookDuration);
    }
}
