namespace Merovane.App.Topics.SortingArray;

/// <summary>The ways quick sort can divide a range. Where none was chosen it is Lomuto's.</summary>
public enum PartitionScheme
{
    Lomuto,
    Hoare,
    None,
}
