namespace Merovane.App;

/// <summary>Knows where the pseudo-code of each topic lies.</summary>
public static class PseudoCodeCatalog
{
    /// <summary>A new pseudo-code listing of the topic.</summary>
    public static PseudoCodeListing GetListing(PseudoCodeTopic type) => type switch
    {
        PseudoCodeTopic.ArrayDs => new("Array", "array_ds"),
        PseudoCodeTopic.Dfs => new("Graph", "dfs_info_dialog"),
        PseudoCodeTopic.HashTable => new("HashTable", "hash_table_info_dialog"),
        PseudoCodeTopic.QuickSort => new("Sorting", "quick_sort"),
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
    };
}
