using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.Sorting;

/// <summary>Selection sort, one value a step. Each pass begins with its first two values already compared.</summary>
public static class SelectionBarSteps
{
    public static void Write(List<int> values, BarBoard board, StepTable steps)
    {
        var last = values.Count - 1;
        var minimum = SmallerOf(0, 1);
        steps.Add("selection_sort_introduction_pointer", Together(board.PointerI.ShowAt(0), board.ItemLabel.ShowAt(0)));
        steps.Add("selection_sort_introduction_scan", Together(board.PointerJ.ShowAt(1), board.ItemLabel.MoveTo(minimum)));
        for (var i = 0; i < last; i++)
        {
            for (var j = i + 2; j <= last; j++)
            {
                minimum = SmallerOf(minimum, j);
                var look = BarBoard.Move(board.PointerJ, j).Then(board.ItemLabel.MoveTo(minimum));
                if (j == last)
                    steps.Add(minimum == i ? "selection_sort_minimum_is_leftmost" : "selection_sort_minimum_is_found", [minimum, values[minimum]], look);
                else if (j == 2)
                    steps.Add("selection_sort_looking_for_a_minimum", look);
                else
                    steps.Add(look);
            }
            EndPass(i);
        }

        void EndPass(int i)
        {
            var swap = minimum == i ? board.ItemLabel.Hide() : Together(board.ItemLabel.Hide(), board.SwapBars(i, minimum));
            (values[i], values[minimum]) = (values[minimum], values[i]);
            if (i == last - 1)
            {
                steps.Add("array_sorted", swap.Then(Together(board.HidePointers(), board.EmbraceAllAndLeave())));
                return;
            }
            var next = i + 1;
            minimum = SmallerOf(next, next + 1);
            var begin = swap
                .Then(Together(BarBoard.Move(board.PointerI, next), BarBoard.Move(board.PointerJ, next + 1), board.Embrace(board.SortedBracket, 0, i)))
                .Then(board.ItemLabel.ShowAt(minimum));
            if (next + 1 < last)
                steps.Add("selection_sort_looking_for_a_minimum_on_sub_array", [TextList.JoinWithCommas(values.Skip(next).Select(AppUtils.NumberText))], begin);
            else
                steps.Add(minimum == next ? "selection_sort_consider_sub_array_do_not_need_to_swap" : "selection_sort_consider_sub_array_need_to_swap",
                    [values[next], values[last], minimum, values[minimum]], begin);
        }

        int SmallerOf(int a, int b) => values[b] < values[a] ? b : a;
    }
}
