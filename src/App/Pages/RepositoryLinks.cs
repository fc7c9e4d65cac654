using static Merovane.App.AlgorithmKind;

namespace Merovane.App;

/// <summary>Knows where the whole source file of each topic lies: there is one repository for each programming language.</summary>
public static class RepositoryLinks
{
    private static readonly Dictionary<AlgorithmKind, (string Java, string Python)> Paths = new()
    {
        [BubbleSort] = ("src/sorting/BubbleSort.java", "sorting/bubble_sort.py"),
        [SelectionSort] = ("src/sorting/SelectionSort.java", "sorting/selection_sort.py"),
        [InsertionSort] = ("src/sorting/InsertionSort.java", "sorting/insertion_sort.py"),
        [MergeSort] = ("src/sorting/MergeSort.java", "sorting/merge_sort.py"),
        [HeapSort] = ("src/sorting/heap/HeapSortMain.java", "sorting/heap/heap_sort_main.py"),
        [QuickSort] = ("src/sorting/quick/QuickSortMain.java", "sorting/quick/quick_sort_main.py"),
        [PreOrderTraversal] = ("src/binarytree/traversal/PreOrderTraversal.java", "binary_tree/traversal/pre_order_traversal.py"),
        [InOrderTraversal] = ("src/binarytree/traversal/InOrderTraversal.java", "binary_tree/traversal/in_order_traversal.py"),
        [PostOrderTraversal] = ("src/binarytree/traversal/PostOrderTraversal.java", "binary_tree/traversal/post_order_traversal.py"),
        [BreadthFirstTraversal] = ("src/binarytree/traversal/BreadthFirstTraversal.java", "binary_tree/traversal/breadth_first_traversal.py"),
        [HashTableInsert] = ("src/hashtable/HashTableMain.java", "hashtable/hash_table_main.py"),
        [HashTableRemove] = ("src/hashtable/HashTableMain.java", "hashtable/hash_table_main.py"),
        [GraphDfsInDetails] = ("src/graph/traversal/main/TraversalMain.java", "graph/traversal/traversal_main.py"),
        [GraphBfsInDetails] = ("src/graph/traversal/main/TraversalMain.java", "graph/traversal/traversal_main.py"),
        [DijkstraAlgorithm] = ("src/graph/dijkstra/main/DijkstraMain.java", "graph/dijkstra/dijkstra_main.py"),
        [Mst] = ("src/graph/mst/prim/main/PrimMstMain.java", "graph/mst/prim/prim_main.py"),
        [AlgorithmKind.Array] = ("src/lineards/array/StaticArrayMain.java", "linear_ds/array/array_main.py"),
        [LinkedList] = ("src/lineards/linkedlist/LinkedListsMain.java", "linear_ds/linked_list/linked_list_main.py"),
        [Stack] = ("src/lineards/stack/StackMain.java", "linear_ds/stack/stack_main.py"),
        [Queue] = ("src/lineards/queue/QueueMain.java", "linear_ds/queue/queue_main.py"),
        [BstInsertDelete] = ("src/binarytree/BinarySearchTreeMain.java", "binary_tree/bst_main.py"),
        [UnionFind] = ("src/unionfind/UnionFindMain.java", "unionfind/union_find_main.py"),
        [MstKruskal] = ("src/graph/mst/kruskal/KruskalMstMain.java", "graph/mst/kruskal/kruskal_main.py"),
        [BellmanFord] = ("src/graph/bellmanford/BellmanFordMain.java", "graph/bellmanford/bellman_ford_main.py"),
        [TopologicalSortBfs] = ("src/graph/topologicalsort/TopologicalSortMain.java", "graph/topologicalsort/topological_sort_main.py"),
    };

    /// <summary>The address of a language's repository; none where the program knows no safe one.</summary>
    public static string? FindRepository(ProgrammingLanguage language) =>
        World.Current.Service<AppSettings>().CodeRepository is var beginning && beginning.StartsWith("https://", StringComparison.Ordinal) ? $"{beginning}{language}" : null;

    /// <summary>The address of a topic's file; none where the topic has no file.</summary>
    public static string? Find(AlgorithmKind topic, ProgrammingLanguage language) =>
        FindRepository(language) is { } repository && Paths.TryGetValue(topic, out var path)
            ? $"{repository}/blob/main/{(language == ProgrammingLanguage.Python ? path.Python : path.Java)}"
            : null;
}
