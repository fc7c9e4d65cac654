namespace Merovane.App.Topics.Sorting;

/// <summary>
/// Quick sort with Lomuto's partition: the last value of a range is the pivot, and one scan gathers
/// the smaller values at the front.
/// </summary>
public static class LomutoQuickSortAlgorithm
{
    /// <param name="onFocus">The range that is sorted now.</param>
    /// <param name="onCompare">The scanned index before if its value stayed, else -1; the scanned index; its value; the pivot; whether the partition pointer is shown.</param>
    /// <param name="onFirstGreaterOrEqual">Where the values begin that are not less than the pivot.</param>
    /// <param name="onLessAfterGreater">The start of the range, and from where to where the partition pointer moves.</param>
    /// <param name="onLessInPlace">The start of the range and the index of a smaller value that need not move.</param>
    /// <param name="onSwapPivot">The index of the partition pointer and that of the pivot.</param>
    /// <param name="onPivotPlaced">The pivot's final index.</param>
    public static void Sort(
        IList<int> values,
        Action<int, int> onFocus,
        Action<int> onPivotChosen,
        Action<int, int, int, int, bool> onCompare,
        Action<int> onFirstGreaterOrEqual,
        Action<int, int, int> onLessAfterGreater,
        Action<int, int> onLessInPlace,
        Action<int, int> onSwapLess,
        Action<int, int> onSwapPivot,
        Action<int> onPivotPlaced,
        Action<int> onSingleElement,
        Action onFinished)
    {
        QuickSort(0, values.Count - 1);
        onFinished();

        void QuickSort(int low, int high)
        {
            if (low < high)
            {
                var pivot = Partition(low, high);
                QuickSort(low, pivot - 1);
                QuickSort(pivot + 1, high);
            }
            else if (low == high)
            {
                onFocus(low, high);
                onSingleElement(low);
            }
        }

        int Partition(int low, int high)
        {
            if (high - low < values.Count - 1)
                onFocus(low, high);
            var pivot = values[high];
            onPivotChosen(high);

            var i = low;
            var (partitionShown, lastNotLess) = (false, -1);
            for (var j = low; j < high; j++)
            {
                onCompare(lastNotLess, j, values[j], pivot, partitionShown);
                if (values[j] < pivot)
                {
                    MoveToFront(low, i, j, partitionShown);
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
            onPivotPlaced(i);
            (values[i], values[high]) = (values[high], values[i]);
            return i;
        }

        void MoveToFront(int low, int i, int j, bool partitionShown)
        {
            if (i != j)
                onSwapLess(i, j);
            (values[i], values[j]) = (values[j], values[i]);
            if (partitionShown)
                onLessAfterGreater(low, i, i + 1);
            else
                onLessInPlace(low, i);
        }
    }
}
