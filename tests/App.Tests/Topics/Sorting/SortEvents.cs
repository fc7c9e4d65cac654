using Merovane.App.Topics.HeapSort;
using Merovane.App.Topics.Sorting;

namespace Merovane.App.Tests.Topics.Sorting;

/// <summary>Sorts with each algorithm and writes down what it tells.</summary>
internal static class SortEvents
{
    public static List<string> Bubble(IList<int> values)
    {
        var log = new List<string>();
        BubbleSortAlgorithm.Sort(values,
            onStart: () => log.Add("start"),
            onCompare: (j, j1, isSecondPass) => log.Add($"compare {j} {j1}{If(isSecondPass, " second pass")}"),
            onSwap: (i, j) => log.Add($"swap {i} {j}"),
            onPassEnd: end => log.Add($"pass end {end}"),
            onLastPassEnd: () => log.Add("last pass end"),
            onNoSwaps: () => log.Add("no swaps"));
        return log;
    }

    public static List<string> Selection(IList<int> values)
    {
        var log = new List<string>();
        SelectionSortAlgorithm.Sort(values,
            onPassStart: i => log.Add($"pass {i}"),
            onCompare: i => log.Add($"compare {i}"),
            onNewMinimum: i => log.Add($"minimum {i}"),
            onScanEnd: () => log.Add("scanned"),
            onSwap: (min, i) => log.Add($"swap {min} {i}"),
            onFirstPassEnd: () => log.Add("first pass end"),
            onMiddlePassEnd: (wasSwap, i) => log.Add($"pass end {i}{If(wasSwap, " swapped")}"),
            onLastPassEnd: wasSwap => log.Add($"last pass end{If(wasSwap, " swapped")}"));
        return log;
    }

    public static List<string> Insertion(IList<int> values)
    {
        var log = new List<string>();
        InsertionSortAlgorithm.Sort(values,
            onStart: () => log.Add("start"),
            onIterationEnd: (i, wasInsertion) => log.Add($"sorted to {i}{If(wasInsertion, " by insertion")}"),
            onTakeKey: i => log.Add($"take {i}"),
            onShiftLarger: i => log.Add($"shift {i}"),
            onEvaluateNext: i => log.Add($"evaluate {i}"),
            onInsert: i => log.Add($"insert {i}"),
            onNextUnsorted: i => log.Add($"next {i}"),
            onLastInsert: i => log.Add($"last insert {i}"),
            onLastInPlace: () => log.Add("last in place"));
        return log;
    }

    public static List<string> Lomuto(IList<int> values)
    {
        var log = new List<string>();
        LomutoQuickSortAlgorithm.Sort(values,
            onFocus: (low, high) => log.Add($"focus {low} {high}"),
            onPivotChosen: i => log.Add($"pivot {i}"),
            onCompare: (prevI, i, value, pivot, isShown) => log.Add($"compare {i} after {prevI}: {value} with {pivot}{If(isShown, " shown")}"),
            onFirstGreaterOrEqual: i => log.Add($"pointer {i}"),
            onLessAfterGreater: (low, before, i) => log.Add($"pointer {before} to {i} in {low}"),
            onLessInPlace: (low, i) => log.Add($"less {low} to {i}"),
            onSwapLess: (i, j) => log.Add($"swap {i} {j}"),
            onSwapPivot: (i, pivot) => log.Add($"swap {i} with pivot {pivot}"),
            onPivotPlaced: i => log.Add($"placed {i}"),
            onSingleElement: i => log.Add($"single {i}"),
            onFinished: () => log.Add("finished"));
        return log;
    }

    public static List<string> Hoare(IList<int> values)
    {
        var log = new List<string>();
        HoareQuickSortAlgorithm.Sort(values,
            onFocus: (low, high) => log.Add($"focus {low} {high}"),
            onPivotChosen: i => log.Add($"pivot {i}"),
            onShowLeftPointer: i => log.Add($"left {i}"),
            onShowRightPointer: i => log.Add($"right {i}"),
            onLeftPointerMoved: (i, isFound) => log.Add($"left to {i}{If(isFound, " found")}"),
            onRightPointerMoved: (i, isFound, isAtLimit, isCrossed) =>
                log.Add($"right to {i}{If(isFound, " found")}{If(isAtLimit, " limit")}{If(isCrossed, " crossed")}"),
            onSwap: (i, j) => log.Add($"swap {i} {j}"),
            onPartitioned: (i, low, high) => log.Add($"split {low} {i} {high}"),
            onSingleElement: i => log.Add($"single {i}"),
            onFinished: () => log.Add("finished"),
            onTwoElementsSorted: (i, j) => log.Add($"two {i} {j}"));
        return log;
    }

    public static List<string> Heap(IList<int> values)
    {
        var log = new List<string>();
        HeapSortAlgorithm.Sort(values,
            onConsider: i => log.Add($"consider {i}"),
            onInPlace: (i, hasTwoChildren) => log.Add($"{i} in place{If(!hasTwoChildren, ", one child")}"),
            onOutOfPlace: (i, hasTwoChildren) => log.Add($"{i} out of place{If(!hasTwoChildren, ", one child")}"),
            onTake: i => log.Add($"take {i}"),
            onMoveUp: (child, parent, hasTwoChildren, isFirst) => log.Add($"move {child} up to {parent}{If(!hasTwoChildren, ", one child")}{If(isFirst, ", first")}"),
            onConsiderNext: (i, held, isInPlace) => log.Add($"{held} {(isInPlace ? "fits" : "is too small")} at {i}"),
            onConsiderLeaf: i => log.Add($"leaf {i}"),
            onPutBack: (i, isLeaf, isHeap) => log.Add($"put back at {i}{If(isLeaf, ", leaf")}{If(isHeap, ", heap")}"),
            onSwap: last => log.Add($"swap 0 {last}"),
            onShrink: last => log.Add($"shrink to {last}"),
            onLastNode: () => log.Add("last node"),
            onFinished: () => log.Add("finished"));
        return log;
    }

    private static string If(bool isSo, string text) => isSo ? text : "";
}
