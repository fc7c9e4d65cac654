namespace Merovane.App.Topics.Sorting;

/// <summary>The ways in which quick sort can divide a range.</summary>
public enum PartitionScheme
{
    Lomuto,
    Hoare,
}
