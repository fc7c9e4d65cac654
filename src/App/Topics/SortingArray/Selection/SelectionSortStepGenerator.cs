using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.SortingArray;

/// <summary>The steps of selection sort.</summary>
public sealed class SelectionSortStepGenerator(SortView view) : SortStepGenerator(view)
{
    protected override void Generate(List<int> values, SortArray array, StepTable steps)
    {
        var last = values.Count - 1;
        SelectionSortAlgorithm.Sort(values,
            onPassStart: i => steps.Add(i == 0 ? "selection_sort_initial_minimum" : "selection_sort_first_element_is_minimum",
                forward: Together(array.FocusOneItem(i), array.ShowItemLabelAt(i)),
                back: Together(array.FocusAllItems(), array.HideItemLabel())),

            onCompare: (previous, i) => steps.Add("selection_sort_scan_to_find_smaller",
                forward: array.FocusOneItem(i),
                back: array.FocusOneItem(previous)),

            onNewMinimum: (old, i) => steps.Add("selection_sort_new_minimum",
                forward: array.ChangeMinLocation(i),
                back: array.ChangeMinLocation(old)),

            onScanEnd: i => steps.Add("selection_sort_min_found",
                forward: array.FocusAllItems(),
                back: array.FocusOneItem(i)),

            onSwap: (min, i) => steps.Add(i == 0 ? "selection_sort_first_swap" : "selection_sort_swap",
                forward: Together(array.Swap(min, i), array.HideItemLabel()),
                back: Together(array.Swap(i, min), array.ShowItemLabelAt(min))),

            onFirstPassEnd: (wasSwap, i) => AddPassEnd("selection_sort_sorted_part_has_first_element", wasSwap, i),

            onMiddlePassEnd: (wasSwap, i) => AddPassEnd(wasSwap ? "selection_sort_extend_sorted_part" : "selection_sort_no_swap", wasSwap, i),

            onLastPassEnd: (wasSwap, i) => steps.Add(wasSwap ? "selection_sort_array_sorted" : "selection_sort_array_sorted_no_swap",
                forward: Together(array.HideItemLabel(), array.ExpandSortedBrackets(0, last).Then(array.HideSortedBrackets())),
                back: Together(ShowLabelAgain(wasSwap, i), array.ShowSortedBrackets(), array.ExpandSortedBrackets(0, i - 1))));

        void AddPassEnd(string key, bool wasSwap, int i) => steps.Add(key,
            forward: Together(array.HideItemLabel(), array.ExpandSortedBrackets(0, i)),
            back: Together(ShowLabelAgain(wasSwap, i), array.ExpandSortedBrackets(0, i - 1)));

        // A swap has hidden the label already.
        Animation ShowLabelAgain(bool wasSwap, int i) => wasSwap ? Nothing : array.ShowItemLabelAt(i);
    }
}
