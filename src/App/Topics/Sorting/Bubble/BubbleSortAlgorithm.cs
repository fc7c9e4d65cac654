namespace Merovane.App.Topics.Sorting;

/// <summary>Bubble sort that tells what it is about to do.</summary>
public static class BubbleSortAlgorithm
{
    /// <param name="onCompare">The two indices compared now, and whether this is the second pass.</param>
    /// <param name="onPassEnd">Where the sorted part begins now.</param>
    /// <param name="onNoSwaps">The first pass has found everything in order. Later passes are not asked: they all run to the end.</param>
    public static void Sort(
        IList<int> values,
        Action onStart,
        Action<int, int, bool> onCompare,
        Action<int, int> onSwap,
        Action<int> onPassEnd,
        Action onLastPassEnd,
        Action onNoSwaps)
    {
        for (var end = values.Count - 1; end > 0; end--)
        {
            var isFirstPass = end == values.Count - 1;
            var isSorted = isFirstPass;
            for (var j = 0; j < end; j++)
            {
                if (isFirstPass && j == 0)
                    onStart();
                else
                    onCompare(j, j + 1, end == values.Count - 2);
                if (values[j] <= values[j + 1])
                    continue;
                onSwap(j, j + 1);
                (values[j], values[j + 1]) = (values[j + 1], values[j]);
                isSorted = false;
            }
            if (isSorted)
            {
                onNoSwaps();
                return;
            }
            if (end > 1)
                onPassEnd(end);
            else
                onLastPassEnd();
        }
    }
}
