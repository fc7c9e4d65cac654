using Merovane.App;

namespace Merovane.Driver;

/// <summary>Opens topics by their names, as their cards do.</summary>
public static class TopicStarts
{
    public static void StartArray(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.Array, onLoaded);

    public static void StartArrayInsertDelete(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.ArrayInsertDelete, onLoaded);

    public static void StartArrayLinearSearch(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.ArrayLinearSearch, onLoaded);

    public static void StartArrayBinarySearch(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.ArrayBinarySearch, onLoaded);

    public static void StartLinkedList(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.LinkedList, onLoaded);

    public static void StartStack(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.Stack, onLoaded);

    public static void StartQueue(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.Queue, onLoaded);

    public static void StartHashTableInsert(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.HashTableInsert, onLoaded);

    public static void StartHashTableRemove(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.HashTableRemove, onLoaded);

    public static void StartBubbleSort(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.BubbleSort, onLoaded);

    public static void StartSelectionSort(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.SelectionSort, onLoaded);

    public static void StartInsertionSort(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.InsertionSort, onLoaded);

    public static void StartMergeSort(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.MergeSort, onLoaded);

    public static void StartHeapSort(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.HeapSort, onLoaded);

    public static void StartQuickSort(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.QuickSort, onLoaded);

    public static void StartBstInsertDelete(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.BstInsertDelete, onLoaded);

    public static void StartAvlInsertDelete(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.BstInsertDelete, onLoaded, TreeKind.Avl);

    public static void StartRedBlackInsertDelete(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.BstInsertDelete, onLoaded, TreeKind.RedBlack);

    public static void StartBinaryTreePreOrderTraversal(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.PreOrderTraversal, onLoaded);

    public static void StartBinaryTreeInOrderTraversal(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.InOrderTraversal, onLoaded);

    public static void StartBinaryTreePostOrderTraversal(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.PostOrderTraversal, onLoaded);

    public static void StartBreadthFirstTraversal(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.BreadthFirstTraversal, onLoaded);

    public static void StartGraphDfsInDetails(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.GraphDfsInDetails, onLoaded);

    public static void StartGraphBfsInDetails(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.GraphBfsInDetails, onLoaded);

    public static void StartGraphConstructorScene(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.GraphConstructor, onLoaded);

    public static void StartMst(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.Mst, onLoaded);

    public static void StartMstKruskal(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.MstKruskal, onLoaded);

    public static void StartDijkstraAlgorithm(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.DijkstraAlgorithm, onLoaded);

    public static void StartBellmanFordAlgorithm(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.BellmanFord, onLoaded);

    public static void StartTopologicalSortBfs(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.TopologicalSortBfs, onLoaded);

    public static void StartUnionFind(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.UnionFind, onLoaded);

    public static void StartDemoScene(this GameManager manager, Action? onLoaded = null) => Start(manager, AlgorithmKind.Demo, onLoaded);

    private static void Start(GameManager manager, AlgorithmKind kind, Action? onLoaded, TreeKind tree = TreeKind.Bst) => manager.Open(TopicTable.Get(kind, tree), onLoaded);
}
