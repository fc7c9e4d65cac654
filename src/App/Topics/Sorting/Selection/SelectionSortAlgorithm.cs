namespace Merovane.App.Topics.Sorting;

/// <summary>Selection sort that tells what it does.</summary>
public static class SelectionSortAlgorithm
{
    /// <param name="onPassStart">The first index of the unsorted part, whose value is the smallest so far.</param>
    /// <param name="onCompare">The index looked at now.</param>
    /// <param name="onNewMinimum">Where the smallest value is now.</param>
    /// <param name="onSwap">The index of the smallest value and the one it goes to.</param>
    /// <param name="onMiddlePassEnd">Whether the pass had to swap, and the index it has filled.</param>
    /// <param name="onLastPassEnd">Whether the pass had to swap.</param>
    public static void Sort(
        IList<int> values,
        Action<int> onPassStart,
        Action<int> onCompare,
        Action<int> onNewMinimum,
        Action onScanEnd,
        Action<int, int> onSwap,
        Action onFirstPassEnd,
        Action<bool, int> onMiddlePassEnd,
        Action<bool> onLastPassEnd)
    {
        var last = values.Count - 1;
        for (var i = 0; i < last; i++)
        {
            onPassStart(i);
            var min = i;
            for (var j = i + 1; j <= last; j++)
            {
                onCompare(j);
                if (values[j] >= values[min])
                    continue;
                onNewMinimum(j);
                min = j;
            }
            onScanEnd();

            var wasSwap = min != i;
            if (wasSwap)
            {
                (values[i], values[min]) = (values[min], values[i]);
                onSwap(min, i);
            }
            if (i == last - 1)
                onLastPassEnd(wasSwap);
            else if (i == 0)
                onFirstPassEnd();
            else
                onMiddlePassEnd(wasSwap, i);
        }
    }
}
