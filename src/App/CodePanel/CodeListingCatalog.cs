namespace Merovane.App;

/// <summary>Knows where the source listing of each topic lies.</summary>
public static class CodeListingCatalog
{
    /// <summary>A new listing of the topic, or none for the topics that are shown without code.</summary>
    public static CodeListing? GetListing(CodeTopic topic) => topic switch
    {
        CodeTopic.Stack => new("ds", "stack"),
        CodeTopic.LinkedList => new("ds", "linked_list"),
        CodeTopic.BubbleSort => new("array", "bubble_sort"),
        CodeTopic.SelectionSort => new("array", "selection_sort"),
        CodeTopic.InsertionSort => new("array", "insertion_sort"),
        CodeTopic.MergeSort => new("array", "merge_sort"),
        CodeTopic.HeapSort => new("array", "heap_sort"),
        CodeTopic.QuickSort => new("array", "quick_sort"),
        CodeTopic.Dijkstra => new("graph", "dijkstra"),
        CodeTopic.BfsSimple or CodeTopic.Bfs => new("graph", "graph_bfs"),
        CodeTopic.DfsSimple or CodeTopic.Dfs => new("graph", "graph_dfs"),
        CodeTopic.MstPrims => new("graph", "mst"),
        CodeTopic.HashTableInsert => new("hash", "hash_table_insert"),
        CodeTopic.HashTableRemove => new("hash", "hash_table_remove"),
        CodeTopic.PreOrderTraversal => new("tree", "preorder_traversal"),
        CodeTopic.InOrderTraversal => new("tree", "inorder_traversal"),
        CodeTopic.PostOrderTraversal => new("tree", "postorder_traversal"),
        CodeTopic.BreadthFirstSearchTraversal => new("tree", "breadth_first_traversal"),
        CodeTopic.InsertNodeBst or CodeTopic.DeleteNodeBst => null,
        CodeTopic.Array => new("ds", "array"),
        CodeTopic.Queue => new("ds", "queue"),
        CodeTopic.QueueSnippet => new("ds", "queue_snippet"),
        CodeTopic.StackSnippet => new("ds", "stack_snippet"),
        CodeTopic.Bst => new("tree", "bst"),
        CodeTopic.Avl => new("tree", "avl"),
        CodeTopic.RedBlack => new("tree", "red_black"),
        CodeTopic.UnionFind => new("graph", "unionfind"),
        CodeTopic.Kruskal => new("graph", "kruskal"),
        CodeTopic.BellmanFord => new("graph", "bellman_ford"),
        CodeTopic.TopologicalSortBfs => new("graph", "top_sort_bfs"),
        _ => throw new NotSupportedException($"{topic}"),
    };
}
