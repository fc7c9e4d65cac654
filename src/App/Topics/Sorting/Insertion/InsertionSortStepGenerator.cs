using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.Sorting;

/// <summary>The steps of insertion sort. The bracket under the sorted part makes way whenever a value leaves the row.</summary>
public static class InsertionSortStepGenerator
{
    public static void Generate(List<int> values, SortBoard board, StepTable steps) =>
        InsertionSortAlgorithm.Sort(values,
            onStart: () => steps.Add("insertion_sort_initially_compare", board.FocusOn(0, 1)),
            onTakeKey: i => steps.Add("insertion_sort_incorrect_order", Together(board.SortedBracket.Hide(), board.TakeOut(i))),
            onShiftLarger: i => steps.Add("insertion_sort_shift_larger", board.Shift(i, i + 1)),
            onEvaluateNext: i => steps.Add("insertion_sort_evaluate", board.MoveTakenTo(i)),
            onInsert: i => steps.Add(i == 0 ? "insertion_sort_place_stored_smaller" : "insertion_sort_if_no_larger", board.PutBack(i)),
            onIterationEnd: (i, wasInsertion) => steps.Add(GetIterationEndKey(i, wasInsertion), board.Embrace(board.SortedBracket, 0, i)),
            onNextUnsorted: i => steps.Add("insertion_sort_compare_next_unsorted", board.FocusOnRange(0, i)),
            onLastInsert: i => steps.Add(i == 0 ? "insertion_sort_insert_at_first_sorted" : "insertion_sort_insert_sorted", board.PutBack(i)),
            onLastInPlace: () => steps.Add("insertion_sort_array_sorted", board.EmbraceAllAndLeave()));

    private static string GetIterationEndKey(int i, bool wasInsertion) => (wasInsertion, i) switch
    {
        (true, 1) => "insertion_sort_with_two_elements_sorted",
        (true, _) => "insertion_sort_with_each_iteration",
        (false, 1) => "insertion_sort_sorted_section_includes",
        (false, _) => "insertion_sort_if_already_in_order",
    };
}
