namespace Merovane.App.Tests.Topics;

public sealed class MergeSortTests
{
    private static readonly int[] UsualValues = [8, 0, 5, 2, 3, 10, 1];

    private static readonly int[][] Inputs =
    [
        UsualValues, [0, 1, 2, 3, 4, 5, 6], [6, 5, 4, 3, 2, 1, 0], [7, 7, 7, 7, 7, 7, 7], [-3, 12, -99, 0, -3, 99, -50],
        .. Rows.CreateRandom(10, 7),
    ];

    [Fact]
    public void Every_row_is_sorted_in_75_steps_that_can_be_taken_back() => SideBySide.Play(Inputs, row =>
    {
        using var driver = Open(row);
        Assert.Equal(75, ThereAndBack.Play(driver));
        driver.PressToTheEnd("NextButton");
        Assert.Equal(row.Order(), Rows.Read(driver.World.Root));
    });

    [Theory]
    [InlineData(new[] { 8, 0, 5, 2, 3, 10, 1 }, 10)]
    [InlineData(new[] { 6, 5, 4, 3, 2, 1, 0 }, null)]
    public void What_is_said_depends_on_the_values(int[] row, int? lastOfAll)
    {
        using var driver = Open(row);
        var said = new List<string?>();
        for (; driver.IsEnabled("NextButton"); driver.Settle())
        {
            driver.Press("NextButton");
            said.Add(driver.Message);
        }
        var first = TextLookup.Get("merge_sort_show_aux_array_first_appear");
        Assert.Equal((5, 1), (said.IndexOf(first), said.Count(text => text == first)));
        Assert.Equal(5, said.Count(text => text == TextLookup.Get("merge_sort_show_aux_array")));
        Assert.Equal(lastOfAll is { } value ? said.Count - 8 : -1,
            said.IndexOf(TextLookup.Format("merge_sort_copy_last_value_to_auxiliary_array_finally", lastOfAll ?? 6)));
        Assert.StartsWith(TextLookup.Get("merge_sort_array_sorted"), said[^1]);
    }

    private static AppDriver Open(int[] row)
    {
        var driver = new AppDriver();
        AppPrefs.SaveIntList("SortArrayKey", row);
        GameManager.Instance.StartMergeSort();
        driver.Settle();
        return driver;
    }
}
