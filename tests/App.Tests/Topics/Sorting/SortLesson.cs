using Merovane.App.Topics.Sorting;

namespace Merovane.App.Tests.Topics.Sorting;

/// <summary>Opens a sort and reads what stands in its row.</summary>
internal static class SortLesson
{
    public static AppDriver Open(AlgorithmKind kind, PartitionScheme scheme, int[] row)
    {
        var driver = new AppDriver();
        AppPrefs.SaveIntList("SortArrayKey", row);
        AppPrefs.SetChoice("QuickSortPartitionSchemeKey", scheme);
        GameManager.Instance.Open(TopicTable.Get(kind));
        driver.Settle();
        return driver;
    }

    public static List<int> ReadRow(AppDriver driver) => Rows.Read(driver.World.Root);
}
