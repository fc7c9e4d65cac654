namespace Merovane.App.Topics.Sorting;

/// <summary>Insertion sort that tells what it does with each value, the key, on its way into the sorted part.</summary>
public static class InsertionSortAlgorithm
{
    /// <param name="onIterationEnd">The last index of the sorted part, and whether the key had to move.</param>
    /// <param name="onTakeKey">The index of a key that is smaller than its left neighbour.</param>
    /// <param name="onShiftLarger">The index of a value that makes room for the key.</param>
    /// <param name="onEvaluateNext">The same index, where the key would stand now.</param>
    /// <param name="onLastInPlace">The last key is the greatest value and stays.</param>
    public static void Sort(
        IList<int> values,
        Action onStart,
        Action<int, bool> onIterationEnd,
        Action<int> onTakeKey,
        Action<int> onShiftLarger,
        Action<int> onEvaluateNext,
        Action<int> onInsert,
        Action<int> onNextUnsorted,
        Action<int> onLastInsert,
        Action onLastInPlace)
    {
        for (var i = 1; i < values.Count; i++)
        {
            if (i == 1)
                onStart();
            var key = values[i];
            var place = i;
            while (place > 0 && values[place - 1] > key)
            {
                if (place == i)
                    onTakeKey(i);
                onShiftLarger(place - 1);
                onEvaluateNext(place - 1);
                values[place] = values[place - 1];
                place--;
            }
            values[place] = key;

            var wasInsertion = place < i;
            if (i < values.Count - 1)
            {
                if (wasInsertion)
                    onInsert(place);
                onIterationEnd(i, wasInsertion);
                onNextUnsorted(i + 1);
            }
            else if (wasInsertion)
                onLastInsert(place);
            else
                onLastInPlace();
        }
    }
}
