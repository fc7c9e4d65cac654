namespace Merovane.App.Topics.HeapSort;

/// <summary>
/// Heap sort that tells what it is about to do. It reads the array as a binary tree: the children of node i
/// are the nodes 2i + 1 and 2i + 2, and a node is in place when no child is larger.
/// </summary>
public static class HeapSortAlgorithm
{
    /// <param name="onConsider">The index of a node whose value may have to sink.</param>
    /// <param name="onInPlace">The same index, and whether the node has two children.</param>
    /// <param name="onOutOfPlace">The same index, and whether the node has two children.</param>
    /// <param name="onTake">The index of the value that is held aside while larger ones move up.</param>
    /// <param name="onMoveUp">The larger child, its parent, whether the parent has two children, and whether its value is the held one.</param>
    /// <param name="onConsiderNext">The index of the node that has become free, the held value, and whether that is large enough to stay here.</param>
    /// <param name="onConsiderLeaf">The index of the node that has become free and has no children.</param>
    /// <param name="onPutBack">Where the held value goes, whether that node has no children, and whether the whole tree is a heap now.</param>
    /// <param name="onSwap">The last index of the heap, whose value trades places with the root's.</param>
    /// <param name="onShrink">The same index, which leaves the heap.</param>
    public static void Sort(
        IList<int> values,
        Action<int> onConsider,
        Action<int, bool> onInPlace,
        Action<int, bool> onOutOfPlace,
        Action<int> onTake,
        Action<int, int, bool, bool> onMoveUp,
        Action<int, int, bool> onConsiderNext,
        Action<int> onConsiderLeaf,
        Action<int, bool, bool> onPutBack,
        Action<int> onSwap,
        Action<int> onShrink,
        Action onLastNode,
        Action onFinished)
    {
        for (var i = values.Count / 2 - 1; i >= 0; i--)
            SiftDown(i, values.Count);
        for (var last = values.Count - 1; last > 0; last--)
        {
            onSwap(last);
            (values[0], values[last]) = (values[last], values[0]);
            onShrink(last);
            SiftDown(0, last);
        }
        if (values.Count > 0)
        {
            onLastNode();
            onFinished();
        }

        void SiftDown(int start, int size)
        {
            var (i, temp) = (start, values[start]);
            while (i < size / 2)
            {
                var child = GetLargerChild(i, size);
                var (isFirst, hasTwoChildren, isInPlace) = (i == start, 2 * i + 2 < size, temp >= values[child]);
                if (isFirst)
                    onConsider(i);
                else
                    onConsiderNext(i, temp, isInPlace);
                if (isInPlace)
                {
                    if (isFirst)
                        onInPlace(i, hasTwoChildren);
                    break;
                }
                if (isFirst)
                {
                    onOutOfPlace(i, hasTwoChildren);
                    onTake(i);
                }
                onMoveUp(child, i, hasTwoChildren, isFirst);
                values[i] = values[child];
                i = child;
            }
            if (i == start)
                return;
            var isLeaf = i >= size / 2;
            if (isLeaf)
                onConsiderLeaf(i);
            onPutBack(i, isLeaf, start == 0);
            values[i] = temp;
        }

        // Of two equal children the left one moves up.
        int GetLargerChild(int i, int size)
        {
            var (left, right) = (2 * i + 1, 2 * i + 2);
            return right < size && values[right] > values[left] ? right : left;
        }
    }
}
