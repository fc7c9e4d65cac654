namespace Merovane.App.Topics.Sorting;

/// <summary>
/// Quick sort with Lomuto's partition: the last value of a range is the pivot, and one scan gathers
/// the smaller values at the front.
/// </summary>
public static class LomutoQuickSortAlgorithm
{
    /// <param name="onFocus">The range that was sorted before, -1 twice for none, and the one that is sorted now.</param>
    /// <param name="onCompare">The scanned index before if its value stayed, else -1; the scanned index; its value; the pivot; whether the partition pointer is shown.</param>
    /// <param name="onFirstGreaterOrEqual">Where the values begin that are not less than the pivot.</param>
    /// <param name="onLessAfterGreater">The range; from where to where the partition pointer moves; whether values were swapped for it.</param>
    /// <param name="onLessInPlace">The start of the range and the index of a smaller value that need not move.</param>
    /// <param name="onSwapPivot">The index of the partition pointer and that of the pivot.</param>
    /// <param name="onPivotPlaced">The pivot's final index, and whether it has to move there.</param>
    /// <param name="onFinished">The range of the last focus.</param>
    public static void Sort(
        IList<int> values,
        Action<int, int, int, int> onFocus,
        Action<int> onPivotChosen,
        Action<int, int, int, int, bool> onCompare,
        Action<int> onFirstGreaterOrEqual,
        Action<int, int, int, int, bool> onLessAfterGreater,
        Action<int, int> onLessInPlace,
        Action<int, int> onSwapLess,
        Action<int, int> onSwapPivot,
        Action<int, bool> onPivotPlaced,
        Action<int> onSingleElement,
        Action<int, int> onFinished)
    {
        var (lastPrevLow, lastPrevHigh) = (-1, -1);
        QuickSort(-1, -1, 0, values.Count - 1);
        onFinished(lastPrevLow, lastPrevHigh);

        void QuickSort(int prevLow, int prevHigh, int low, int high)
        {
            if (low < high)
            {
                var pivot = Partition(prevLow, prevHigh, low, high);
                QuickSort(low, high, low, pivot - 1);
                QuickSort(low, pivot - 1 > low ? pivot - 1 : high, pivot + 1, high);
            }
            else if (low == high)
            {
                Focus(prevLow, prevHigh, low, high);
                onSingleElement(low);
            }
        }

        int Partition(int prevLow, int prevHigh, int low, int high)
        {
            if (high - low < values.Count - 1)
                Focus(prevLow, prevHigh, low, high);
            var pivot = values[high];
            onPivotChosen(high);

            var i = low;
            var (partitionShown, lastNotLess) = (false, -1);
            for (var j = low; j < high; j++)
            {
                onCompare(lastNotLess, j, values[j], pivot, partitionShown);
                if (values[j] < pivot)
                {
                    MoveToFront(low, high, i, j, partitionShown);
                    i++;
                    lastNotLess = -1;
                    continue;
                }
                if (!partitionShown)
                    onFirstGreaterOrEqual(i);
                (partitionShown, lastNotLess) = (true, j);
            }

            if (i != high)
                onSwapPivot(i, high);
            onPivotPlaced(i, i != high);
            (values[i], values[high]) = (values[high], values[i]);
            return i;
        }

        void MoveToFront(int low, int high, int i, int j, bool partitionShown)
        {
            if (i != j)
                onSwapLess(i, j);
            (values[i], values[j]) = (values[j], values[i]);
            if (partitionShown)
                onLessAfterGreater(low, high, i, i + 1, i != j);
            else
                onLessInPlace(low, i);
        }

        void Focus(int prevLow, int prevHigh, int low, int high)
        {
            (lastPrevLow, lastPrevHigh) = (low, high);
            onFocus(prevLow, prevHigh, low, high);
        }
    }
}
