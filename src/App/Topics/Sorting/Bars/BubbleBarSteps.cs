using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.Sorting;

/// <summary>Bubble sort, one comparison a step. What is said is about the pair that the next step compares.</summary>
public static class BubbleBarSteps
{
    public static void Write(List<int> values, BarBoard board, StepTable steps)
    {
        var last = values.Count - 1;
        AddComparison(last, 0, Nothing);
        for (var end = last; end > 0; end--)
            for (var j = 0; j < end; j++)
            {
                var isSwap = values[j] > values[j + 1];
                if (isSwap)
                    (values[j], values[j + 1]) = (values[j + 1], values[j]);
                var swap = isSwap ? board.SwapBars(j, j + 1) : Nothing;
                if (j + 1 < end)
                    AddComparison(end, j + 1, Together(swap, BarBoard.Move(board.PointerJ, j + 1)));
                else if (end > 1)
                    AddComparison(end - 1, 0, swap.Then(Together(
                        BarBoard.Move(board.PointerJ, 0), BarBoard.Move(board.PointerI, end - 1), board.Embrace(board.SortedBracket, end, last))));
                else
                    steps.Add("array_sorted", swap.Then(Together(board.HidePointers(), board.EmbraceAllAndLeave())));
            }

        void AddComparison(int end, int j, Animation play)
        {
            var key = values[j] > values[j + 1] ? "bubble_sort_compare_and_swap" : end == 1 ? "bubble_sort_compare" : "bubble_sort_compare_and_go";
            steps.Add(key, [j, j + 1, values[j], values[j + 1]], play);
        }
    }
}
