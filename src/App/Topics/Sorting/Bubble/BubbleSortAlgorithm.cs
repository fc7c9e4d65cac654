namespace Merovane.App.Topics.Sorting;

/// <summary>Bubble sort that tells what it is about to do.</summary>
public static class BubbleSortAlgorithm
{
    /// <param name="onCompare">The two indices compared before in this pass, or -1 twice; the two compared now; whether this is the second pass.</param>
    /// <param name="onPassEnd">The two indices compared last, and where the sorted part begins now.</param>
    /// <param name="onNoSwaps">The first pass has found everything in order. Later passes are not asked: they all run to the end.</param>
    public static void Sort(
        IList<int> values,
        Action onStart,
        Action<int, int, int, int, bool> onCompare,
        Action<int, int> onSwap,
        Action<int, int, int> onPassEnd,
        Action<int, int> onLastPassEnd,
        Action<int, int>? onNoSwaps = null)
    {
        for (var end = values.Count - 1; end > 0; end--)
        {
            var isFirstPass = end == values.Count - 1;
            var isSorted = isFirstPass;
            var (prevJ, prevJ1) = (-1, -1);
            for (var j = 0; j < end; j++)
            {
                if (isFirstPass && j == 0)
                    onStart();
                else
                    onCompare(prevJ, prevJ1, j, j + 1, end == values.Count - 2);
                (prevJ, prevJ1) = (j, j + 1);
                if (values[j] <= values[j + 1])
                    continue;
                onSwap(j, j + 1);
                (values[j], values[j + 1]) = (values[j + 1], values[j]);
                isSorted = false;
            }
            if (isSorted)
            {
                onNoSwaps?.Invoke(prevJ, prevJ1);
                return;
            }
            if (end > 1)
                onPassEnd(prevJ, prevJ1, end);
            else
                onLastPassEnd(prevJ, prevJ1);
        }
    }
}
