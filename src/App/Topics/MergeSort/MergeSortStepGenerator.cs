using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.MergeSort;

/// <summary>The steps of merge sort. Its sentences name values, for whoever merges looks at values and not at places.</summary>
public static class MergeSortStepGenerator
{
    public static void Generate(List<int> values, MergeSortBoard board, StepTable steps)
    {
        var last = values.Count - 1;
        var isFirstMerge = true;
        var leftEnd = 0;

        MergeSortAlgorithm.Sort(values,
            onDivide: (start, middle, end, isMerging) =>
            {
                var key = isMerging ? "merge_sort_divide_action_merge"
                    : (start, end) == (0, last) ? "merge_sort_split_the_whole_array"
                    : end == start + 1 ? "merge_sort_split_into_two"
                    : "merge_sort_split_into_two_2";
                steps.Add(key, [TextOf(start, middle), TextOf(middle + 1, end)], board.Divide(start, middle, end));
            },
            onLookAtLeft: (start, middle, end) => steps.Add((start, end) == (0, last) ? "merge_sort_look_left_part" : "merge_sort_look_left_part2",
                [TextOf(start, middle), TextOf(middle + 1, end)], board.LookAt(start, middle)),
            onLookAtRight: (start, end) => steps.Add("merge_sort_look_right_part", [TextOf(start, end)], board.LookAt(start, end)),
            // Without a line between them, both parts look like one that is not sorted.
            onLookAtSorted: (start, middle, end) => steps.Add(
                (start, end) == (0, last) ? "merge_sort_look_at_sorted_part" : "merge_sort_look_at_sorted_subarray",
                [$"{TextOf(start, middle)}\u00a0| {TextOf(middle + 1, end)}"], board.LookAt(start, end)),
            onMergeStart: (left, right) =>
            {
                leftEnd = right - 1;
                steps.Add(isFirstMerge ? "merge_sort_show_aux_array_first_appear" : "merge_sort_show_aux_array", board.ShowAuxiliary(true));
                isFirstMerge = false;
                steps.Add("merge_sort_show_left_pointer", [TextOf(left, left)], board.LeftPointer.ShowAt(left));
                steps.Add("merge_sort_show_right_pointer", [TextOf(right, right)], board.RightPointer.ShowAt(right));
            },
            onTake: (taken, other, halfEnd, place) => steps.Add(
                values[taken] == values[other] ? "merge_sort_copy_min_value_to_auxiliary_array_equal"
                : place == 0 ? "merge_sort_copy_min_value_to_auxiliary_array"
                : "merge_sort_copy_min_value_to_auxiliary_array_short",
                [values[taken], values[other], place], TakeDown(taken, halfEnd, place)),
            onTakeRest: (index, halfEnd, place, merged) => steps.Add(
                index < halfEnd ? "merge_sort_copy_value_to_auxiliary_array"
                : place == last && index == last ? "merge_sort_copy_last_value_to_auxiliary_array_finally"
                : "merge_sort_copy_last_value_to_auxiliary_array",
                [values[index]],
                index < halfEnd ? TakeDown(index, halfEnd, place)
                    : TakeDown(index, halfEnd, place).Then(board.Paint(merged.Start, merged.End, Palette.Paper))),
            onPutBack: (index, place, merged) =>
            {
                var putBack = board.PutBack(place, index);
                if (index < merged.End)
                    steps.Add("merge_sort_copy_value_to_main_array", putBack);
                else
                    steps.Add(merged == (0, last) ? "merge_sort_array_sorted" : "merge_sort_part_sorted",
                        [TextOf(merged.Start, merged.End)], putBack.Then(board.ShowAuxiliary(false)));
            });

        Animation TakeDown(int index, int halfEnd, int place) =>
            Together(board.TakeDown(index, place), board.MovePointer(index, halfEnd, isLeft: index <= leftEnd));

        string TextOf(int start, int end) => string.Join("\u00a0", values.Skip(start).Take(end - start + 1).Select(AppUtils.NumberText));
    }
}
