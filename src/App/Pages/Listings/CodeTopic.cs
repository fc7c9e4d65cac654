namespace Merovane.App;

/// <summary>The source listings that a code panel can show, each with its path below the folder of a programming language.</summary>
public sealed record CodeTopic(string Path)
{
    public static readonly CodeTopic Stack = new("ds/stack");
    public static readonly CodeTopic LinkedList = new("ds/linked_list");
    public static readonly CodeTopic Array = new("ds/array");
    public static readonly CodeTopic Queue = new("ds/queue");
    public static readonly CodeTopic QueueSnippet = new("ds/queue_snippet");
    public static readonly CodeTopic StackSnippet = new("ds/stack_snippet");
    public static readonly CodeTopic HashTableInsert = new("hash/hash_table_insert");
    public static readonly CodeTopic HashTableRemove = new("hash/hash_table_remove");

    public static readonly CodeTopic BubbleSort = new("array/bubble_sort");
    public static readonly CodeTopic SelectionSort = new("array/selection_sort");
    public static readonly CodeTopic InsertionSort = new("array/insertion_sort");
    public static readonly CodeTopic MergeSort = new("array/merge_sort");
    public static readonly CodeTopic HeapSort = new("array/heap_sort");
    public static readonly CodeTopic QuickSort = new("array/quick_sort");

    public static readonly CodeTopic TreeNode = new("tree/node");
    public static readonly CodeTopic PreOrderTraversal = new("tree/preorder_traversal");
    public static readonly CodeTopic InOrderTraversal = new("tree/inorder_traversal");
    public static readonly CodeTopic PostOrderTraversal = new("tree/postorder_traversal");
    public static readonly CodeTopic BreadthFirstSearchTraversal = new("tree/breadth_first_traversal");
    public static readonly CodeTopic Bst = new("tree/bst");
    public static readonly CodeTopic Avl = new("tree/avl");
    public static readonly CodeTopic RedBlack = new("tree/red_black");

    public static readonly CodeTopic Dijkstra = new("graph/dijkstra");
    public static readonly CodeTopic Bfs = new("graph/graph_bfs");
    public static readonly CodeTopic Dfs = new("graph/graph_dfs");
    public static readonly CodeTopic MstPrims = new("graph/mst");
    public static readonly CodeTopic UnionFind = new("graph/unionfind");
    public static readonly CodeTopic Kruskal = new("graph/kruskal");
    public static readonly CodeTopic BellmanFord = new("graph/bellman_ford");
    public static readonly CodeTopic TopologicalSortBfs = new("graph/top_sort_bfs");
}
