namespace Merovane.App;

/// <summary>The pseudo-code listings that a code panel can show, each with its path below their folder.</summary>
public sealed record PseudoCodeTopic(string Path)
{
    public static readonly PseudoCodeTopic ArrayDs = new("Array/array_ds");
    public static readonly PseudoCodeTopic Dfs = new("Graph/dfs_info_dialog");
    public static readonly PseudoCodeTopic HashTable = new("HashTable/hash_table_info_dialog");
    public static readonly PseudoCodeTopic QuickSort = new("Sorting/quick_sort");
}
