using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.Sorting;

/// <summary>The steps of selection sort.</summary>
public static class SelectionSortStepGenerator
{
    public static void Generate(List<int> values, SortBoard board, StepTable steps)
    {
        var minimum = 0;
        SelectionSortAlgorithm.Sort(values,
            onPassStart: i =>
            {
                minimum = i;
                steps.Add(i == 0 ? "selection_sort_initial_minimum" : "selection_sort_first_element_is_minimum",
                    Together(board.FocusOn(i, i), board.ItemLabel.ShowAt(i)));
            },
            // Both values that are compared can be read.
            onCompare: i => steps.Add("selection_sort_scan_to_find_smaller", board.FocusOn(i, minimum)),
            onNewMinimum: i =>
            {
                minimum = i;
                steps.Add("selection_sort_new_minimum", Together(board.ItemLabel.MoveTo(i), board.FocusOn(i, i)));
            },
            onScanEnd: () => steps.Add("selection_sort_min_found", board.FocusOnAll()),
            onSwap: (min, i) => steps.Add(i == 0 ? "selection_sort_first_swap" : "selection_sort_swap",
                Together(board.Swap(min, i), board.ItemLabel.Hide())),
            onFirstPassEnd: () => AddPassEnd("selection_sort_sorted_part_has_first_element", 0),
            onMiddlePassEnd: (wasSwap, i) => AddPassEnd(wasSwap ? "selection_sort_extend_sorted_part" : "selection_sort_no_swap", i),
            onLastPassEnd: wasSwap => steps.Add(wasSwap ? "selection_sort_array_sorted" : "selection_sort_array_sorted_no_swap",
                Together(board.ItemLabel.Hide(), board.EmbraceAllAndLeave())));

        void AddPassEnd(string key, int i) => steps.Add(key, Together(board.ItemLabel.Hide(), board.Embrace(board.SortedBracket, 0, i)));
    }
}
