using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.Sorting;

/// <summary>Quick sort with Hoare's partition around the middle value. Both pointers begin beyond the part that they divide.</summary>
public static class QuickBarSteps
{
    public static void Write(List<int> values, BarBoard board, StepTable steps)
    {
        var last = values.Count - 1;
        Sort(0, last);
        steps.Add("quick_sort_array_sorted", Together(HideMarks(), board.FocusOnAll()));

        void Sort(int low, int high)
        {
            if (low >= high)
                return;
            var split = Divide(low, high);
            Sort(low, split);
            Sort(split + 1, high);
        }

        int Divide(int low, int high)
        {
            var isWhole = (low, high) == (0, last);
            if (!isWhole)
                steps.Add("quick_sort_consider_part_to_divide", [TextList.JoinWithCommas(values[low..(high + 1)].Select(AppUtils.NumberText))],
                    Together(HideMarks(), board.FocusOnRange(low, high)));
            var pivotIndex = (low + high) / 2;
            var pivot = values[pivotIndex];
            steps.Add("quick_sort_chose_pivot", [low, high, pivotIndex], board.ItemLabel.ShowAt(pivotIndex));

            var (i, j) = (low - 1, high + 1);
            steps.Add(isWhole ? "quick_sort_introduce_left_pointer" : "quick_sort_introduce_left_pointer_on_smaller_partition", Introduce(board.PointerI, i, isWhole));
            while (true)
            {
                do
                    AddLeft(++i, pivot);
                while (values[i] < pivot);
                if (j > high)
                    steps.Add(isWhole ? "quick_sort_introduce_right_pointer" : "quick_sort_introduce_right_pointer_on_smaller_partition", Introduce(board.PointerJ, j, isWhole));
                do
                    AddRight(--j, pivot, i);
                while (values[j] > pivot);
                if (i >= j)
                    return j;

                // The pivot takes its mark along.
                pivotIndex = pivotIndex == i ? j : pivotIndex == j ? i : pivotIndex;
                steps.Add(GetSwapKey(i == low, j == high), [i, j], Together(board.SwapBars(i, j), board.ItemLabel.MoveTo(pivotIndex, BarBoard.SpeedBetween(i, j))));
                (values[i], values[j]) = (values[j], values[i]);
            }
        }

        void AddLeft(int i, int pivot) => steps.Add("quick_sort_left_pointer_condition_to_move_right",
            [TextLookup.Format(values[i] < pivot ? "quick_sort_left_pointer_can_move_right" : "quick_sort_left_pointer_cannot_move_right", i)],
            Advance(board.PointerI, i - 1, i));

        void AddRight(int j, int pivot, int i)
        {
            var play = Advance(board.PointerJ, j + 1, j);
            if (i >= j && values[j] <= pivot)
                steps.Add("quick_sort_finish_partition", play);
            else
                steps.Add("quick_sort_right_pointer_condition_to_move_left",
                    [TextLookup.Format(values[j] > pivot ? "quick_sort_right_pointer_regular_step_can" : "quick_sort_right_pointer_regular_step_cannot", j, i, j)], play);
        }

        Animation Introduce(SimplePointer pointer, int index, bool isShaking) => Together(pointer.ShowAt(index), board.ShowEnd(index, true))
            .Then(() =>
            {
                // Nobody waits for that.
                if (isShaking)
                    pointer.Object.Get<ShakeComponent>()!.StartShaking();
            });

        Animation Advance(SimplePointer pointer, int from, int to) => Together(BarBoard.Move(pointer, to), board.ShowEnd(from, false));

        Animation HideMarks() => Together(board.HidePointers(), board.ItemLabel.Hide(), board.ShowEnd(-1, false), board.ShowEnd(last + 1, false));
    }

    /// <summary>After a swap each part has one value more that stands on the right side; at first it is the only one.</summary>
    private static string GetSwapKey(bool isFirstOnLeft, bool isFirstOnRight) => (isFirstOnLeft, isFirstOnRight) switch
    {
        (true, true) => "quick_sort_left_pointer_after_swapping_both_by_one",
        (true, false) => "quick_sort_left_pointer_after_swapping_left_only_one",
        (false, true) => "quick_sort_left_pointer_after_swapping_right_only_one",
        _ => "quick_sort_left_pointer_after_swapping",
    };
}
