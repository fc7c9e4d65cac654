using Merovane.App.Topics.ArrayExercises;
using Merovane.App.Topics.ArrayLesson;
using Merovane.App.Topics.Demo;
using Merovane.App.Topics.GraphConstructor;
using Merovane.App.Topics.GraphWalks;
using Merovane.App.Topics.HashTable;
using Merovane.App.Topics.HeapSort;
using Merovane.App.Topics.LinkedListLesson;
using Merovane.App.Topics.MergeSort;
using Merovane.App.Topics.QueueLesson;
using Merovane.App.Topics.SearchTrees;
using Merovane.App.Topics.ShortestPaths;
using Merovane.App.Topics.Sorting;
using Merovane.App.Topics.SpanningTrees;
using Merovane.App.Topics.StackLesson;
using Merovane.App.Topics.TopologicalSort;
using Merovane.App.Topics.TreeTraversal;
using Merovane.App.Topics.UnionFind;
using static Merovane.App.AlgorithmKind;
using static Merovane.App.GameMenuMode;
using static Merovane.App.Palette;

namespace Merovane.App;

/// <summary>All topics: those of the home screen in its order, then those that are opened from elsewhere.</summary>
public static class TopicTable
{
    public static readonly IReadOnlyList<Topic> All =
    [
        // Data structures
        new(AlgorithmKind.Array, "DsArrayScene")
        {
            Build = ArrayScene.Create,
            Card = new("hs_array", "Array Card Image", GroupYellow),
            TitleKey = "game_title_array",
            Menu = CodeRestartClose,
            HasFullBar = true,
        },
        new(LinkedList, "DsLinkedListScene")
        {
            Build = LinkedListScene.Create,
            Card = new("hs_linked_list", "Linked List Card Image", GroupYellow),
            TitleKey = "game_title_linked_list",
            Menu = CodeRestartClose,
        },
        new(Stack, "DsStackScene")
        {
            Build = StackScene.Create,
            Card = new("hs_stack", "Stack Card Image", GroupYellow),
            TitleKey = "game_title_stack",
            Menu = CodeRestartClose,
        },
        new(Queue, "DsQueueScene")
        {
            Build = QueueScene.Create,
            Card = new("hs_queue", "Queue Card Image", GroupYellow),
            TitleKey = "game_title_queue",
            Menu = CodeRestartClose,
        },
        new(HashTableInsert, "Hash Table Insertion")
        {
            Build = HashTableScene.CreateInsertion,
            Card = new("hs_hash_table_insert", "Hash Table Insert Card Image", GroupPink),
            TitleKey = "game_title_hash_table_inserting",
            Menu = CodeRestartClose,
        },
        new(HashTableRemove, "Hash Table Removing")
        {
            Build = HashTableScene.CreateRemoval,
            Card = new("hs_hash_table_delete", "Hash Table Delete Card Image", GroupPink),
            TitleKey = "game_title_hash_table_removing",
            Menu = CodeRestartClose,
        },

        // Sorting
        new(BubbleSort, "BubbleSort2")
        {
            Build = static () => SortScene.Create(SortAlgorithmType.Bubble),
            Card = new("hs_bubble_sort", "Bubble Sort Card Image", GroupGreen),
            TitleKey = "game_title_bubble",
            Menu = CodeManualRandomRestartClose,
        },
        new(SelectionSort, "SelectionSort2")
        {
            Build = static () => SortScene.Create(SortAlgorithmType.Selection),
            Card = new("hs_selection_sort", "Selection Sort Image", GroupGreen),
            TitleKey = "game_title_selection",
            Menu = CodeManualRandomRestartClose,
        },
        new(InsertionSort, "InsertionSort2")
        {
            Build = static () => SortScene.Create(SortAlgorithmType.Insertion),
            Card = new("hs_insertion_sort", "Insertion Sort Card Image", GroupGreen),
            TitleKey = "game_title_insertion",
            Menu = CodeManualRandomRestartClose,
        },
        new(MergeSort, "MergeSort")
        {
            Build = MergeSortScene.Create,
            Card = new("hs_merge_sort", "Merge Sort Card Image", GroupGreen),
            TitleKey = "game_title_merge",
            Menu = CodeManualRandomRestartClose,
        },
        new(HeapSort, "HeapSort")
        {
            Build = HeapSortScene.Create,
            Card = new("hs_heap_sort", "Heap Sort Card Image", GroupGreen),
            TitleKey = "game_title_heap",
            Menu = CodeManualRandomRestartClose,
        },
        new(QuickSort, "QuickSort2")
        {
            Build = static () => SortScene.Create(SortAlgorithmType.Quick),
            Card = new("hs_quick_sort", "Quick Sort Card Image", GroupGreen),
            TitleKey = "game_title_quick",
            Menu = CodeManualRandomRestartClose,
        },

        // Trees
        new(BstInsertDelete, "Bst_InsertDeleteScene")
        {
            Build = SearchTreeScene.Create,
            Card = new("hs_binary_search_tree", "BST Card Image", GroupBlue),
            TitleKey = "game_title_bst_insert_delete",
            Menu = CodeRandomClearClose,
            HasActivityButton = true,
        },
        new(BstInsertDelete, "Bst_InsertDeleteScene")
        {
            Build = SearchTreeScene.Create,
            Tree = TreeKind.Avl,
            Card = new("hs_avl_tree", "AVL Card Image", GroupBlue),
            TitleKey = "game_title_avl_insert_delete",
            Menu = CodeRandomClearClose,
            HasActivityButton = true,
        },
        new(BstInsertDelete, "Bst_InsertDeleteScene")
        {
            Build = SearchTreeScene.Create,
            Tree = TreeKind.RedBlack,
            Card = new("hs_red_black_tree", "RedBlack Tree Card Image", GroupBlue),
            TitleKey = "game_title_red_black_insert_delete",
            Menu = CodeSettingsRandomClearClose,
            HasActivityButton = true,
        },
        new(PreOrderTraversal, "PreOrder")
        {
            Build = static () => TraversalScene.Create(TraversalType.PreOrder),
            Card = new("hs_pre_order_traversal", "PreOrder Traversal Card Image", GroupBlue),
            TitleKey = "game_title_pre_order",
            Menu = CodeManualRestartClose,
        },
        new(InOrderTraversal, "InOrder")
        {
            Build = static () => TraversalScene.Create(TraversalType.InOrder),
            Card = new("hs_in_order_traversal", "InOrder Card Image", GroupBlue),
            TitleKey = "game_title_in_order",
            Menu = CodeManualRestartClose,
        },
        new(PostOrderTraversal, "PostOrder")
        {
            Build = static () => TraversalScene.Create(TraversalType.PostOrder),
            Card = new("hs_post_order_traversal", "PostOrder Card Image", GroupBlue),
            TitleKey = "game_title_post_order",
            Menu = CodeManualRestartClose,
        },
        new(BreadthFirstTraversal, "BreadthFirst")
        {
            Build = static () => TraversalScene.Create(TraversalType.BreadthFirst),
            Card = new("hs_breadth_first_traversal", "BreadthFirst Traversal Card Image", GroupBlue),
            TitleKey = "game_title_breadth_first",
            Menu = CodeManualRestartClose,
        },

        // Graphs
        new(GraphDfsInDetails, "DfsGraphTraversal")
        {
            Build = static () => WalkScene.CreateDepthFirst(WalkScene.DepthFirstExamples),
            Card = new("hs_depth_first_search", "DFS Card Image", GroupPink),
            TitleKey = "game_title_dfs",
            Menu = CodeExamplesRestartClose,
        },
        new(GraphBfsInDetails, "BfsGraphTraversal")
        {
            Build = static () => WalkScene.CreateBreadthFirst(WalkScene.BreadthFirstExamples),
            Card = new("hs_breadth_first_search", "BFS Card Image", GroupPink),
            TitleKey = "game_title_bfs",
            Menu = CodeExamplesRestartClose,
        },
        new(GraphConstructor, "GraphConstructor")
        {
            Build = static () => new GraphConstructorViewModel(),
            Card = new("hs_graph_constructor", "Graph Constructor Card Image", GroupPink),
        },
        new(Mst, "MinimumSpanningTree")
        {
            Build = static () => SpanningTreeScene.CreatePrim(SpanningTreeScene.PrimExamples),
            Card = new("hs_minimum_spanning_tree", "MST Card Image", GroupPink),
            TitleKey = "game_title_mst",
            Menu = CodeExamplesRestartClose,
        },
        new(UnionFind, "UnionFind")
        {
            Build = UnionFindScene.Create,
            Card = new("hs_union_find", "Union Find Card Image", GroupPink),
            TitleKey = "game_title_union_find",
            Menu = CodeRestartClose,
            HasActivityButton = true,
        },
        new(MstKruskal, "Kruskal")
        {
            Build = static () => SpanningTreeScene.CreateKruskal(SpanningTreeScene.KruskalExamples),
            Card = new("hs_minimum_spanning_tree_kruskal", "MST Card Image", GroupPink),
            TitleKey = "game_title_mst_kruskal",
            Menu = CodeExamplesRestartClose,
        },
        new(DijkstraAlgorithm, "Dijkstra")
        {
            Build = static () => ShortestPathScene.CreateDijkstra(ShortestPathScene.DijkstraExamples),
            Card = new("hs_dijkstra", "Dijkstra Card Image", GroupPink),
            TitleKey = "game_title_dijkstra",
            Menu = CodeExamplesRestartClose,
        },
        new(BellmanFord, "BellmanFord")
        {
            Build = static () => ShortestPathScene.CreateBellmanFord(ShortestPathScene.BellmanFordExamples),
            Card = new("hs_bellman_ford", "Bellman Ford Card Image", GroupPink),
            TitleKey = "game_title_bellman_ford",
            Menu = CodeExamplesRestartClose,
        },
        new(TopologicalSortBfs, "TopologicalSortBfs")
        {
            Build = static () => TopologicalSortScene.Create(TopologicalSortScene.Examples),
            Card = new("hs_top_sort_bfs", "Topological Sort Card Image", GroupPink),
            TitleKey = "game_title_top_sort_bfs",
            Menu = CodeExamplesRestartClose,
        },

        // Opened from elsewhere
        new(Demo, "Demo") { Build = DemoScene.Create, TitleKey = "game_title_demo", Menu = CodeRestartClose },
        new(ArrayInsertDelete, "DsArrayInsertDelete") { Build = ExerciseScenes.CreateInsertDelete },
        new(ArrayLinearSearch, "DsArrayLinearSearch") { Build = ExerciseScenes.CreateLinearSearch },
        new(ArrayBinarySearch, "DsArrayBinarySearch") { Build = ExerciseScenes.CreateBinarySearch },

        // Sorts and walks told in another way; nothing opens them yet
        new(BubbleSort, "BubbleSort")
        {
            Build = static () => BarScene.Create(BarSort.Bubble),
            TitleKey = "game_title_bubble",
            Menu = CodeManualRandomRestartClose,
        },
        new(SelectionSort, "SelectionSort")
        {
            Build = static () => BarScene.Create(BarSort.Selection),
            TitleKey = "game_title_selection",
            Menu = CodeManualRandomRestartClose,
        },
        new(InsertionSort, "InsertionSort")
        {
            Build = static () => BarScene.Create(BarSort.Insertion),
            TitleKey = "game_title_insertion",
            Menu = CodeManualRandomRestartClose,
        },
        new(QuickSort, "QuickSort")
        {
            Build = static () => BarScene.Create(BarSort.Quick),
            TitleKey = "game_title_quick",
            Menu = CodeManualRandomRestartClose,
        },
        new(GraphDfs, "SimpleDfsGraphTraversal")
        {
            Build = SimpleWalkScene.CreateDepthFirst,
            TitleKey = "game_title_dfs",
            Menu = CodeExamplesRestartClose,
        },
        new(GraphBfs, "SimpleBfsGraphTraversal")
        {
            Build = SimpleWalkScene.CreateBreadthFirst,
            TitleKey = "game_title_bfs",
            Menu = CodeExamplesRestartClose,
        },
        new(GraphBfsInDetails, "DetailedBfsGraphTraversal")
        {
            Build = SimpleWalkScene.CreateDetailedBreadthFirst,
            TitleKey = "game_title_bfs",
            Menu = CodeExamplesRestartClose,
        },
    ];

    public static Topic Get(AlgorithmKind kind, TreeKind tree = TreeKind.Bst) => All.First(topic => topic.Kind == kind && topic.Tree == tree);
}
