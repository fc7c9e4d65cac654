using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.Sorting;

/// <summary>The steps of bubble sort.</summary>
public static class BubbleSortStepGenerator
{
    public static void Generate(List<int> values, SortBoard board, StepTable steps)
    {
        var last = values.Count - 1;
        BubbleSortAlgorithm.Sort(values,
            onStart: () => steps.Add("bubble_sort_starting_from_beginning", board.FocusOn(0, 1)),
            onCompare: (j, j1, isOnlyOneElementSortedYet) => steps.Add(
                j > 0 ? "bubble_sort_compare_elements" : isOnlyOneElementSortedYet ? "bubble_sort_repeat_until" : "bubble_sort_repeat", [j, j1],
                board.FocusOn(j, j1)),
            onSwap: (j, j1) => steps.Add("bubble_sort_swap_elements", board.Swap(j, j1)),
            onPassEnd: end => steps.Add("bubble_sort_end_of_iteration",
                Together(board.Embrace(board.SortedBracket, end, last), board.FocusOnAll())),
            onLastPassEnd: () => steps.Add("bubble_sort_array_is_sorted", Together(board.FocusOnAll(), board.EmbraceAllAndLeave())),
            onNoSwaps: () => steps.Add("bubble_sort_no_swaps", board.FocusOnAll()));
    }
}
