using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.SortingArray;

/// <summary>The steps of insertion sort. The bracket under the sorted part makes way whenever a value leaves the row.</summary>
public sealed class InsertionSortStepGenerator(SortView view) : SortStepGenerator(view)
{
    protected override void Generate(List<int> values, SortArray array, StepTable steps)
    {
        var last = values.Count - 1;
        InsertionSortAlgorithm.Sort(values,
            onStart: () => steps.Add("insertion_sort_initially_compare",
                forward: array.FocusItems(0, 1),
                back: array.FocusAllItems()),

            onTakeKey: i => steps.Add("insertion_sort_incorrect_order",
                forward: Together(array.HideSortedBrackets(), array.MoveValueDown(i)),
                back: Together(i > 1 ? array.ExpandSortedBrackets(0, i - 1) : Nothing, array.MoveValueUp(i))),

            onShiftLarger: i => steps.Add("insertion_sort_shift_larger",
                forward: array.OverwriteValueAtRightFor(i),
                back: array.OverwriteValueAtLeftFor(i + 1)),

            onEvaluateNext: _ => steps.Add("insertion_sort_evaluate",
                forward: array.MoveTempValueLeft(),
                back: array.MoveTempValueRight()),

            onInsert: i => AddInsertion(i == 0 ? "insertion_sort_place_stored_smaller" : "insertion_sort_if_no_larger", i),

            onIterationEnd: (i, wasInsertion) => steps.Add(GetIterationEndKey(i, wasInsertion),
                forward: array.ExpandSortedBrackets(0, i),
                back: wasInsertion || i == 1 ? array.HideSortedBrackets() : array.ExpandSortedBrackets(0, i - 1)),

            onNextUnsorted: i => steps.Add("insertion_sort_compare_next_unsorted",
                forward: array.FocusManyItems(0, i),
                back: array.FocusManyItems(0, i - 1)),

            onLastInsert: i => AddInsertion(i == 0 ? "insertion_sort_insert_at_first_sorted" : "insertion_sort_insert_sorted", i),

            onLastInPlace: () => steps.Add("insertion_sort_array_sorted",
                forward: array.ExpandSortedBrackets(0, last).Then(array.HideSortedBrackets()),
                back: array.ExpandSortedBrackets(0, last - 1)));

        void AddInsertion(string key, int i) => steps.Add(key,
            forward: array.MoveValueUp(i),
            back: array.MoveValueDown(i));
    }

    private static string GetIterationEndKey(int i, bool wasInsertion) => (wasInsertion, i) switch
    {
        (true, 1) => "insertion_sort_with_two_elements_sorted",
        (true, _) => "insertion_sort_with_each_iteration",
        (false, 1) => "insertion_sort_sorted_section_includes",
        (false, _) => "insertion_sort_if_already_in_order",
    };
}
