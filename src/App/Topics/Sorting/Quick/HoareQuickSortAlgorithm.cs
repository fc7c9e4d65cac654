namespace Merovane.App.Topics.Sorting;

/// <summary>
/// Quick sort with Hoare's partition: the first value of a range is the pivot, and two pointers walk towards
/// each other and swap what stands on the wrong side.
/// </summary>
public static class HoareQuickSortAlgorithm
{
    /// <param name="onFocus">The range that was sorted before, -1 twice for none, and the one that is sorted now.</param>
    /// <param name="onLeftPointerMoved">From where to where; whether it stops at this value (isElementDetected); whether it has reached the right pointer (isLimitReached).</param>
    /// <param name="onRightPointerMoved">The same, where the limit is the start of the range or the left pointer; whether it has passed the left pointer (isCrossed).</param>
    /// <param name="onPartitioned">The last index of the left part, and the range that falls in two.</param>
    /// <param name="onSingleElement">The index of a part of one value, which has its place.</param>
    /// <param name="onFinished">The range of the last focus.</param>
    public static void Sort(
        IList<int> values,
        Action<int, int, int, int> onFocus,
        Action<int> onPivotChosen,
        Action<int> onShowLeftPointer,
        Action<int> onShowRightPointer,
        Action<int, int, bool, bool> onLeftPointerMoved,
        Action<int, int, bool, bool, bool> onRightPointerMoved,
        Action<int, int> onSwap,
        Action<int, int, int> onPartitioned,
        Action<int> onSingleElement,
        Action<int, int> onFinished,
        Action<int, int> onTwoElementsSorted)
    {
        var (lastPrevLow, lastPrevHigh) = (-1, -1);
        QuickSort(-1, -1, 0, values.Count - 1);
        onFinished(lastPrevLow, lastPrevHigh);

        void QuickSort(int prevLow, int prevHigh, int low, int high)
        {
            if (low >= high)
                return;
            var split = Partition(prevLow, prevHigh, low, high);
            QuickSort(low, high, low, split);
            QuickSort(low, split > low ? split : high, split + 1, high);
        }

        int Partition(int prevLow, int prevHigh, int low, int high)
        {
            if (high - low < values.Count - 1)
            {
                (lastPrevLow, lastPrevHigh) = (low, high);
                onFocus(prevLow, prevHigh, low, high);
            }
            var pivot = values[low];
            onPivotChosen(low);

            var (i, j) = (low - 1, high + 1);
            while (true)
            {
                do
                    MoveLeftPointer(low, ++i, j, pivot);
                while (values[i] < pivot);
                do
                    MoveRightPointer(low, high, i, --j, pivot);
                while (values[j] > pivot);
                if (i >= j)
                    break;
                onSwap(i, j);
                (values[i], values[j]) = (values[j], values[i]);
            }

            onPartitioned(j, low, high);
            if (high - low == 1)
                onTwoElementsSorted(low, high);
            else if (j == low)
                onSingleElement(low);
            else if (j == high - 1)
                onSingleElement(high);
            return j;
        }

        void MoveLeftPointer(int low, int i, int j, int pivot)
        {
            if (i == low)
                onShowLeftPointer(i);
            else
                onLeftPointerMoved(i - 1, i, values[i] >= pivot, i >= j);
        }

        void MoveRightPointer(int low, int high, int i, int j, int pivot)
        {
            if (j == high)
                onShowRightPointer(j);
            else
                onRightPointerMoved(j + 1, j, values[j] <= pivot, j == low || j < i, j < i);
        }
    }
}
