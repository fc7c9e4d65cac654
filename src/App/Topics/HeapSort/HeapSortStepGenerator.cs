using static Merovane.App.Topics.HeapSort.HeapNodeLook;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.HeapSort;

/// <summary>The steps of heap sort. A value that sinks waits beside the tree; the hole it leaves sinks in its place.</summary>
public static class HeapSortStepGenerator
{
    public static void Generate(List<int> values, HeapSortBoard board, StepTable steps)
    {
        var (array, tree) = (board.Array, board.Tree);
        var leaves = Enumerable.Range(values.Count / 2, values.Count - values.Count / 2);

        steps.Add("heap_sort_array_as_binary_tree", board.ShowTree());

        steps.Add("heap_sort_build_heap", board.ShowUniformColor());

        steps.Add("heap_sort_mark_nodes_without_children", Together(leaves.Select(i => tree.ChangeLook(i, Verified))));

        HeapSortAlgorithm.Sort(values,
            onConsider: i => AddConsideration("heap_sort_consider_node", i),

            onInPlace: (i, hasTwoChildren) => steps.Add(
                i == 0 ? "heap_sort_from_checked_to_verified_state_heap"
                : hasTwoChildren ? "heap_sort_from_checked_to_verified_state"
                : "heap_sort_from_checked_to_verified_state_one_child", tree.ChangeLook(i, Verified)),

            onOutOfPlace: (i, hasTwoChildren) => steps.Add(
                hasTwoChildren ? "heap_sort_from_checking_to_wrong_state" : "heap_sort_from_checking_to_wrong_state_one_child", tree.ChangeLook(i, Wrong)),

            onTake: i => steps.Add("heap_sort_save_in_memory", board.Take(i)),

            onMoveUp: (child, parent, hasTwoChildren, isFirst) => steps.Add(GetMoveKey(hasTwoChildren, isFirst), Together(board.MoveUp(child, parent), tree.ChangeLook(child, Default), tree.ChangeLook(parent, Verified))),

            onConsiderNext: (i, temp, isInPlace) => AddConsideration(
                isInPlace ? "heap_sort_consider_node_temp_variable_is_bigger" : "heap_sort_consider_node_cannot_paste_temp_variable", i, temp),

            onConsiderLeaf: i => AddConsideration("heap_sort_consider_node_leaf", i),

            onPutBack: (i, isLeaf, isHeap) => steps.Add(GetPutBackKey(isLeaf, isHeap), Together(board.PutBack(i), tree.ChangeLook(i, Verified))),

            onSwap: last => steps.Add("heap_sort_swap", [values[0]], Together(board.Swap(0, last), tree.ChangeLook(0, Default), tree.ChangeLook(last, Default))),

            onShrink: last => steps.Add(last > 1 ? "heap_sort_reduce_range" : "heap_sort_reduce_range_last",
                last > 1 ? [last - 1, values[last], last] : [values[last], last], Together(tree.Hide(last), array.ShowSortedBracket(last))),

            onLastNode: () => steps.Add("heap_sort_from_checked_to_verified_state_heap_last_item", tree.ChangeLook(0, Verified)),

            onFinished: () => steps.Add("heap_sort_array_is_sorted", Together(tree.Hide(0), array.SortedBracket.Hide()).Then(array.MoveToRow())));

        void AddConsideration(string key, int i, params object[] further) => steps.Add(key, [i, .. further], tree.ChangeLook(i, Checking));
    }

    private static string GetMoveKey(bool hasTwoChildren, bool isFirst) => (hasTwoChildren, isFirst) switch
    {
        (true, true) => "heap_sort_replace_with_biggest_child",
        (true, false) => "heap_sort_replace_paste_from_child",
        (false, true) => "heap_sort_replace_with_child",
        (false, false) => "heap_sort_replace_paste_from_one_child",
    };

    private static string GetPutBackKey(bool isLeaf, bool isHeap) => (isLeaf, isHeap) switch
    {
        (true, true) => "heap_sort_paste_from_memory_heap",
        (true, false) => "heap_sort_paste_from_memory",
        (false, true) => "heap_sort_paste_from_memory_heap_not_leaf",
        (false, false) => "heap_sort_paste_from_memory_not_leaf",
    };
}
