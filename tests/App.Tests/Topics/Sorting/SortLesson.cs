using Merovane.App.Topics.Sorting;

namespace Merovane.App.Tests.Topics.Sorting;

/// <summary>Opens a sort and reads what stands in its row.</summary>
internal static class SortLesson
{
    public static AppDriver Open(AlgorithmKind kind, int[] row, PartitionScheme scheme = PartitionScheme.Lomuto)
    {
        var driver = new AppDriver();
        AppPrefs.SaveIntList(kind == AlgorithmKind.HeapSort ? "HeapSortArrayKey" : "SortArrayKey", row);
        AppPrefs.SetChoice("QuickSortPartitionSchemeKey", scheme);
        driver.Open(kind);
        return driver;
    }

    public static IEnumerable<int[]> CreateRows(AlgorithmKind kind) => Rows.Create(kind == AlgorithmKind.HeapSort ? 10 : 7);

    /// <summary>The values in the row. Heap sort shows them in a tree as well.</summary>
    public static List<int> ReadRow(AppDriver driver) => Rows.Read(driver.TryFind("HeapSortArray") ?? driver.World.Root);
}
