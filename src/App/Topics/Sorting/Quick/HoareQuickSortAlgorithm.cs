namespace Merovane.App.Topics.Sorting;

/// <summary>
/// Quick sort with Hoare's partition: the first value of a range is the pivot, and two pointers walk towards
/// each other and swap what stands on the wrong side.
/// </summary>
public static class HoareQuickSortAlgorithm
{
    /// <param name="onFocus">The range that is sorted now.</param>
    /// <param name="onLeftPointerMoved">Where it is now, and whether it stops at this value.</param>
    /// <param name="onRightPointerMoved">The same; whether it has reached the start of the range or passed the left pointer; whether it has passed that one.</param>
    /// <param name="onPartitioned">The last index of the left part, and the range that falls in two.</param>
    /// <param name="onSingleElement">The index of a part of one value, which has its place.</param>
    public static void Sort(
        IList<int> values,
        Action<int, int> onFocus,
        Action<int> onPivotChosen,
        Action<int> onShowLeftPointer,
        Action<int> onShowRightPointer,
        Action<int, bool> onLeftPointerMoved,
        Action<int, bool, bool, bool> onRightPointerMoved,
        Action<int, int> onSwap,
        Action<int, int, int> onPartitioned,
        Action<int> onSingleElement,
        Action onFinished,
        Action<int, int> onTwoElementsSorted)
    {
        QuickSort(0, values.Count - 1);
        onFinished();

        void QuickSort(int low, int high)
        {
            if (low >= high)
                return;
            var split = Partition(low, high);
            QuickSort(low, split);
            QuickSort(split + 1, high);
        }

        int Partition(int low, int high)
        {
            if (high - low < values.Count - 1)
                onFocus(low, high);
            var pivot = values[low];
            onPivotChosen(low);

            var (i, j) = (low - 1, high + 1);
            while (true)
            {
                do
                    MoveLeftPointer(low, ++i, pivot);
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

        void MoveLeftPointer(int low, int i, int pivot)
        {
            if (i == low)
                onShowLeftPointer(i);
            else
                onLeftPointerMoved(i, values[i] >= pivot);
        }

        void MoveRightPointer(int low, int high, int i, int j, int pivot)
        {
            if (j == high)
                onShowRightPointer(j);
            else
                onRightPointerMoved(j, values[j] <= pivot, j == low || j < i, j < i);
        }
    }
}
