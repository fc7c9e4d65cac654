namespace Merovane.App;

/// <summary>The pseudo-code listings that a code panel can show.</summary>
public enum PseudoCodeTopic
{
    None,
    ArrayDs,
    Dfs,
    HashTable,
    QuickSort,
}
