namespace Merovane.App.Topics.MergeSort;

/// <summary>Merge sort that tells what it does. A part is given by its first, its middle and its last index; the middle ends the left half.</summary>
public static class MergeSortAlgorithm
{
    /// <param name="onDivide">A part falls into two halves; true when they are about to be merged.</param>
    /// <param name="onLookAtLeft">The left half of a part is next.</param>
    /// <param name="onLookAtSorted">Both halves of a part are sorted.</param>
    /// <param name="onMergeStart">The first indices of the two halves.</param>
    /// <param name="onTake">The smaller of two values is taken: its index, that of the other one, the end of its half, and its place among the merged ones.</param>
    /// <param name="onTakeRest">Only one half has values left: the index of the next one, the end of its half, its place, and the merged part.</param>
    /// <param name="onPutBack">Where a merged value goes, its place among the merged ones, and the merged part.</param>
    public static void Sort(
        IList<int> values,
        Action<int, int, int, bool> onDivide,
        Action<int, int, int> onLookAtLeft,
        Action<int, int> onLookAtRight,
        Action<int, int, int> onLookAtSorted,
        Action<int, int> onMergeStart,
        Action<int, int, int, int> onTake,
        Action<int, int, int, (int Start, int End)> onTakeRest,
        Action<int, int, (int Start, int End)> onPutBack)
    {
        Sort(0, values.Count - 1, isLeft: true);

        void Sort(int start, int end, bool isLeft)
        {
            if (start >= end)
                return;
            if (!isLeft)
                onLookAtRight(start, end);
            var middle = (start + end) / 2;
            onDivide(start, middle, end, false);
            if (start < middle)
                onLookAtLeft(start, middle, end);
            Sort(start, middle, isLeft: true);
            Sort(middle + 1, end, isLeft: false);
            Merge(start, middle, end);
        }

        void Merge(int start, int middle, int end)
        {
            if (end - start > 1)
            {
                onLookAtSorted(start, middle, end);
                onDivide(start, middle, end, true);
            }
            onMergeStart(start, middle + 1);
            var merged = new List<int>();
            var (i, j) = (start, middle + 1);
            while (i <= middle && j <= end)
            {
                // Of two equal values the left one goes first, so they keep their order.
                var takesLeft = values[i] <= values[j];
                onTake(takesLeft ? i : j, takesLeft ? j : i, takesLeft ? middle : end, merged.Count);
                merged.Add(values[takesLeft ? i++ : j++]);
            }
            TakeRest(i, middle);
            TakeRest(j, end);
            for (var k = 0; k < merged.Count; k++)
            {
                values[start + k] = merged[k];
                onPutBack(start + k, k, (start, end));
            }

            void TakeRest(int from, int last)
            {
                for (; from <= last; from++)
                {
                    onTakeRest(from, last, merged.Count, (start, end));
                    merged.Add(values[from]);
                }
            }
        }
    }
}
