using Merovane.App.Topics.HeapSort;

namespace Merovane.App.Tests.Topics.HeapSort;

public sealed class HeapSortTests
{
    private static readonly int[] UsualValues = [3, 10, 7, 8, 2, 6, 1, 4, 5, 9];

    private static readonly int[][] Inputs =
    [
        UsualValues, [5, 5, 5, 5, 5, 5, 5, 5, 5, 5], [1, 2, 3, 4, 5, 6, 7, 8, 9, 10], [10, 9, 8, 7, 6, 5, 4, 3, 2, 1],
        [-3, 12, -99, 0, -3, 99, -50, -1, -2, 7], .. Rows.CreateRandom(10, 10),
    ];

    [Fact]
    public void Every_step_can_be_taken_back() => SideBySide.Play(Inputs, row =>
    {
        using var driver = Open(row);
        Assert.Equal(row, ReadRow(driver));
        ThereAndBack.Play(driver);
    });

    [Fact]
    public void Impatient_clicks_spoil_nothing()
    {
        using var driver = Open(UsualValues);
        ImpatientClicks.Play(driver, () => Assert.Equal(UsualValues.Order(), ReadRow(driver)));
    }

    /// <summary>The array and the tree are the same thing, so they show the same values wherever a learner stops.</summary>
    [Fact]
    public void The_tree_shows_what_the_array_shows()
    {
        using var driver = Open(UsualValues);
        var treeSizes = new HashSet<int>();
        while (driver.IsEnabled("NextButton"))
        {
            driver.Press("NextButton");
            driver.Settle();
            var tree = ReadRow(driver, "HeapSortTree");
            Assert.Equal(ReadRow(driver).Take(tree.Count), tree);
            treeSizes.Add(tree.Count);
        }
        Assert.Equal(Enumerable.Range(0, 11), treeSizes.Order());
    }

    [Fact]
    public void The_learner_chooses_ten_values()
    {
        using var driver = Open(UsualValues);
        GameController.Instance.OnManual();
        driver.Settle();
        driver.ClickText("Increasing");
        driver.ClickText("OK");
        driver.Settle();
        var chosen = ReadRow(driver);
        Assert.Equal(10, chosen.Count);
        Assert.Equal(chosen.Order(), chosen);
        Assert.Equal(chosen, AppPrefs.LoadIntList("HeapSortArrayKey"));
    }

    private static AppDriver Open(int[] row)
    {
        var driver = new AppDriver();
        AppPrefs.SaveIntList("HeapSortArrayKey", row);
        GameManager.Instance.StartHeapSort();
        driver.Settle();
        return driver;
    }

    /// <summary>The values that are seen in the row or column, or in the tree level by level.</summary>
    private static List<int> ReadRow(AppDriver driver, string place = "HeapSortArray") => Rows.Read(driver.Find(place));
}
