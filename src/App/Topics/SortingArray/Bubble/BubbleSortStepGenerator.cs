using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.SortingArray;

/// <summary>The steps of bubble sort.</summary>
public sealed class BubbleSortStepGenerator(SortView view) : SortStepGenerator(view)
{
    protected override void Generate(List<int> values, SortArray array, StepTable steps)
    {
        var last = values.Count - 1;
        BubbleSortAlgorithm.Sort(values,
            onStart: () => steps.Add("bubble_sort_starting_from_beginning",
                forward: array.FocusItems(0, 1),
                back: array.FocusAllItems()),

            onCompare: (prevJ, prevJ1, j, j1, isOnlyOneElementSortedYet) => steps.Add(
                j > 0 ? "bubble_sort_compare_elements" : isOnlyOneElementSortedYet ? "bubble_sort_repeat_until" : "bubble_sort_repeat", [j, j1],
                forward: array.FocusItems(j, j1),
                back: j > 0 ? array.FocusItems(prevJ, prevJ1) : array.FocusAllItems()),

            onSwap: (j, j1) => steps.Add("bubble_sort_swap_elements",
                forward: array.Swap(j, j1),
                back: array.Swap(j1, j)),

            onPassEnd: (prevJ, prevJ1, end) => steps.Add("bubble_sort_end_of_iteration",
                forward: Together(array.ExpandSortedBrackets(end, last), array.FocusAllItems()),
                back: Together(array.ExpandSortedBrackets(end + 1, last), array.FocusItems(prevJ, prevJ1))),

            onLastPassEnd: (prevJ, prevJ1) => steps.Add("bubble_sort_array_is_sorted",
                forward: Together(array.FocusAllItems(), array.ExpandSortedBrackets(0, last).Then(array.HideSortedBrackets())),
                back: Together(array.FocusItems(prevJ, prevJ1), array.ShowSortedBrackets(), array.ExpandSortedBrackets(2, last))),

            onNoSwaps: (prevJ, prevJ1) => steps.Add("bubble_sort_no_swaps",
                forward: array.FocusAllItems(),
                back: array.FocusItems(prevJ, prevJ1)));
    }
}
