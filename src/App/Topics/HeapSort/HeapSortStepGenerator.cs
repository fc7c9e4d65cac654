using Merovane.App.Topics.Sorting;
using static Merovane.App.Topics.HeapSort.HeapNodeState;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.HeapSort;

/// <summary>The steps of heap sort. A value that sinks waits beside the tree; the hole it leaves sinks in its place.</summary>
public sealed class HeapSortStepGenerator(HeapSortView view) : IStepGenerator<IAlgorithmInput>
{
    public void Generate(IAlgorithmInput input, ICursorList<IStepAction> actions) =>
        Generate(((SortInput)input).Values, view.Board, new StepTable(view, actions));

    private static void Generate(List<int> values, HeapSortBoard board, StepTable steps)
    {
        var (array, tree) = (board.Array, board.Tree);
        var leaves = Enumerable.Range(values.Count / 2, values.Count - values.Count / 2);

        steps.Add("heap_sort_array_as_binary_tree",
            forward: board.ShowTree(),
            back: board.HideTree());

        steps.Add("heap_sort_build_heap",
            forward: board.ShowUniformColor(),
            back: board.ShowSiblingColors());

        steps.Add("heap_sort_mark_nodes_without_children",
            forward: Together(leaves.Select(i => tree.ChangeState(i, Verified))),
            back: Together(leaves.Select(i => tree.ChangeState(i, Default))));

        HeapSortAlgorithm.Sort(values,
            onConsider: i => AddConsideration("heap_sort_consider_node", i),

            onInPlace: (i, hasTwoChildren) => steps.Add(
                i == 0 ? "heap_sort_from_checked_to_verified_state_heap"
                : hasTwoChildren ? "heap_sort_from_checked_to_verified_state"
                : "heap_sort_from_checked_to_verified_state_one_child",
                forward: tree.ChangeState(i, Verified),
                back: tree.ChangeState(i, Checking)),

            onOutOfPlace: (i, hasTwoChildren) => steps.Add(
                hasTwoChildren ? "heap_sort_from_checking_to_wrong_state" : "heap_sort_from_checking_to_wrong_state_one_child",
                forward: tree.ChangeState(i, Wrong),
                back: tree.ChangeState(i, Checking)),

            onTake: i => steps.Add("heap_sort_save_in_memory",
                forward: board.Take(i),
                back: board.PutBack(i)),

            onMoveUp: (child, parent, hasTwoChildren, isFirst) => steps.Add(GetMoveKey(hasTwoChildren, isFirst),
                forward: Together(board.MoveUp(child, parent), tree.ChangeState(child, Default), tree.ChangeState(parent, Verified)),
                back: Together(
                    board.MoveDown(parent, child, wasFilled: isFirst),
                    tree.ChangeState(child, Verified), tree.ChangeState(parent, isFirst ? Wrong : Checking))),

            onConsiderNext: (i, temp, isInPlace) => AddConsideration(
                isInPlace ? "heap_sort_consider_node_temp_variable_is_bigger" : "heap_sort_consider_node_cannot_paste_temp_variable", i, temp),

            onConsiderLeaf: i => AddConsideration("heap_sort_consider_node_leaf", i),

            onPutBack: (i, isLeaf, isHeap) => steps.Add(GetPutBackKey(isLeaf, isHeap),
                forward: Together(board.PutBack(i), tree.ChangeState(i, Verified)),
                back: Together(board.Take(i), board.Empty(i), tree.ChangeState(i, Checking))),

            onSwap: last => steps.Add("heap_sort_swap", [values[0]],
                forward: Together(board.Swap(0, last), tree.ChangeState(0, Default), tree.ChangeState(last, Default)),
                back: Together(board.Swap(last, 0), tree.ChangeState(0, Verified), tree.ChangeState(last, Verified))),

            onShrink: last => steps.Add(last > 1 ? "heap_sort_reduce_range" : "heap_sort_reduce_range_last",
                last > 1 ? [last - 1, values[last], last] : [values[last], last],
                forward: Together(tree.Hide(last), array.ShowSortedBrackets(last)),
                back: Together(tree.Show(last), array.ShowSortedBrackets(last + 1))),

            onLastNode: () => steps.Add("heap_sort_from_checked_to_verified_state_heap_last_item",
                forward: tree.ChangeState(0, Verified),
                back: tree.ChangeState(0, Default)),

            onFinished: () => steps.Add("heap_sort_array_is_sorted",
                forward: Together(tree.Hide(0), array.SortedBrackets.Hide).Then(array.MoveToRow()),
                back: Together(array.MoveToColumn(), tree.Show(0)).Then(array.ShowSortedBrackets(1))));

        void AddConsideration(string key, int i, params object[] further) => steps.Add(key, [i, .. further],
            forward: tree.ChangeState(i, Checking),
            back: tree.ChangeState(i, Default));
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
