namespace Merovane.App;

public sealed partial class GameManager
{
    public void StartArray(Action? onLoaded = null) => Start(AlgorithmKind.Array, onLoaded);

    public void StartArrayInsertDelete(Action? onLoaded = null) => Start(AlgorithmKind.ArrayInsertDelete, onLoaded);

    public void StartArrayLinearSearch(Action? onLoaded = null) => Start(AlgorithmKind.ArrayLinearSearch, onLoaded);

    public void StartArrayBinarySearch(Action? onLoaded = null) => Start(AlgorithmKind.ArrayBinarySearch, onLoaded);

    public void StartLinkedList(Action? onLoaded = null) => Start(AlgorithmKind.LinkedList, onLoaded);

    public void StartStack(Action? onLoaded = null) => Start(AlgorithmKind.Stack, onLoaded);

    public void StartQueue(Action? onLoaded = null) => Start(AlgorithmKind.Queue, onLoaded);

    public void StartHashTableInsert(Action? onLoaded = null) => Start(AlgorithmKind.HashTableInsert, onLoaded);

    public void StartHashTableRemove(Action? onLoaded = null) => Start(AlgorithmKind.HashTableRemove, onLoaded);

    public void StartBubbleSort(Action? onLoaded = null) => Start(AlgorithmKind.BubbleSort, onLoaded);

    public void StartSelectionSort(Action? onLoaded = null) => Start(AlgorithmKind.SelectionSort, onLoaded);

    public void StartInsertionSort(Action? onLoaded = null) => Start(AlgorithmKind.InsertionSort, onLoaded);

    public void StartMergeSort(Action? onLoaded = null) => Start(AlgorithmKind.MergeSort, onLoaded);

    public void StartHeapSort(Action? onLoaded = null) => Start(AlgorithmKind.HeapSort, onLoaded);

    public void StartQuickSort(Action? onLoaded = null) => Start(AlgorithmKind.QuickSort, onLoaded);

    public void StartBstInsertDelete(Action? onLoaded = null) => Start(AlgorithmKind.BstInsertDelete, onLoaded);

    public void StartAvlInsertDelete(Action? onLoaded = null) => Start(AlgorithmKind.BstInsertDelete, onLoaded, TreeKind.Avl);

    public void StartRedBlackInsertDelete(Action? onLoaded = null) => Start(AlgorithmKind.BstInsertDelete, onLoaded, TreeKind.RedBlack);

    public void StartBinaryTreePreOrderTraversal(Action? onLoaded = null) => Start(AlgorithmKind.PreOrderTraversal, onLoaded);

    public void StartBinaryTreeInOrderTraversal(Action? onLoaded = null) => Start(AlgorithmKind.InOrderTraversal, onLoaded);

    public void StartBinaryTreePostOrderTraversal(Action? onLoaded = null) => Start(AlgorithmKind.PostOrderTraversal, onLoaded);

    public void StartBreadthFirstTraversal(Action? onLoaded = null) => Start(AlgorithmKind.BreadthFirstTraversal, onLoaded);

    public void StartGraphDfsInDetails(Action? onLoaded = null) => Start(AlgorithmKind.GraphDfsInDetails, onLoaded);

    public void StartGraphBfsInDetails(Action? onLoaded = null) => Start(AlgorithmKind.GraphBfsInDetails, onLoaded);

    public void StartGraphConstructorScene(Action? onLoaded = null) => Start(AlgorithmKind.GraphConstructor, onLoaded);

    public void StartMst(Action? onLoaded = null) => Start(AlgorithmKind.Mst, onLoaded);

    public void StartMstKruskal(Action? onLoaded = null) => Start(AlgorithmKind.MstKruskal, onLoaded);

    public void StartDijkstraAlgorithm(Action? onLoaded = null) => Start(AlgorithmKind.DijkstraAlgorithm, onLoaded);

    public void StartBellmanFordAlgorithm(Action? onLoaded = null) => Start(AlgorithmKind.BellmanFord, onLoaded);

    public void StartTopologicalSortBfs(Action? onLoaded = null) => Start(AlgorithmKind.TopologicalSortBfs, onLoaded);

    public void StartUnionFind(Action? onLoaded = null) => Start(AlgorithmKind.UnionFind, onLoaded);

    public void StartDemoScene(Action? onLoaded = null) => Start(AlgorithmKind.Demo, onLoaded);

    private void Start(AlgorithmKind kind, Action? onLoaded, TreeKind tree = TreeKind.Bst) => Open(TopicTable.Get(kind, tree), onLoaded);
}
