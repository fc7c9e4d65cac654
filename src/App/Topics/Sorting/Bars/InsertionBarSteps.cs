using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.Sorting;

/// <summary>Insertion sort, one move a step. Pointer i marks the value that is being inserted, pointer j the hole that waits for it.</summary>
public static class InsertionBarSteps
{
    // So the pointers do not slide over each other.
    private const float Delay = 0.1f;

    public static void Write(List<int> values, BarBoard board, StepTable steps)
    {
        var last = values.Count - 1;
        steps.Add(values[0] > values[1] ? "insertion_sort_1_start" : "insertion_sort_2_start", [TextUpTo(1), values[0], 1, 0], board.FocusOnRange(0, 1));
        for (var i = 1; i <= last; i++)
        {
            var value = values[i];
            var hole = i;
            for (; hole > 0 && values[hole - 1] > value; hole--)
            {
                var shift = Together(board.Shift(hole - 1, hole), BarBoard.Move(board.PointerJ, hole - 1));
                if (hole == i)
                    AddFirstShift(i, value, Together(board.Store(i), shift));
                else
                    AddShift(hole - 1, value, shift);
                values[hole] = values[hole - 1];
            }
            values[hole] = value;
            var insert = hole == i ? Nothing : board.Restore(hole);
            if (i < last)
                AddNext(i + 1, insert.Then(Together(
                    BarBoard.Move(board.PointerI, i + 1), BarBoard.Move(board.PointerJ, i + 1).After(board, hole == i ? Delay : 0), board.FocusOnRange(0, i + 1))));
            else
                steps.Add("array_sorted", insert.Then(BarBoard.Move(board.PointerJ, last)).Then(Together(board.HidePointers(), board.FocusOnAll())));
        }

        void AddNext(int i, Animation play)
        {
            var isInOrder = values[i - 1] <= values[i];
            steps.Add(i < last ? isInOrder ? "insertion_sort_2" : "insertion_sort_1" : isInOrder ? "insertion_sort_10" : "insertion_sort_9", [TextUpTo(i), i, i - 1], play);
        }

        void AddFirstShift(int i, int value, Animation play)
        {
            if (i == 1)
                steps.Add("insertion_sort_3", [i, value, values[0], 0, value], play);
            else
                steps.Add(value < values[i - 2] ? "insertion_sort_4" : "insertion_sort_5", [i, value, values[i - 1], Name, i - 2, i - 1, value], play);
        }

        void AddShift(int hole, int value, Animation play)
        {
            if (hole == 0)
                steps.Add("insertion_sort_8", [0, value], play);
            else if (values[hole - 1] > value)
                steps.Add("insertion_sort_7", [hole - 1, Name], play);
            else if (values[hole - 1] == value)
                steps.Add("insertion_sort_6_2", [hole - 1, Name, hole, value], play);
            else
                steps.Add("insertion_sort_6", [hole - 1, Name, value, hole, value], play);
        }

        string TextUpTo(int i) => TextList.JoinWithCommas(values.Take(i + 1).Select(AppUtils.NumberText));
    }

    private static string Name => TextLookup.GetPlain("temp_name");
}
