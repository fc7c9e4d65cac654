namespace Merovane.App.Tests.Topics.Sorting;

public sealed class BarSortTests
{
    private static readonly int[] Sorted = [0, 1, 2, 3, 4, 5, 6];
    private static readonly int[] Reversed = [6, 5, 4, 3, 2, 1, 0];
    private static readonly int[] Equal = [7, 7, 7, 7, 7, 7, 7];

    public static TheoryData<string, int[], int[]> Scenes => new()
    {
        // Presses of Next: with its own row, in order, in reverse order, with equal values.
        { "BubbleSort", [8, 4, 5, 6, 0, 2, 1], [22, 22, 22, 22] },
        { "SelectionSort", [2, 9, 4, 8, 7, 1, 5], [23, 23, 23, 23] },
        { "InsertionSort", [4, 8, 2, 6, 0, 1, 5], [20, 7, 28, 7] },
        { "QuickSort", [4, 9, 8, 3, 6, 1, 0], [57, 50, 53, 63] },
    };

    [Theory]
    [MemberData(nameof(Scenes))]
    public void Every_row_is_sorted_and_comes_back(string scene, int[] ownRow, int[] presses) =>
        SideBySide.Play([.. new[] { ownRow, Sorted, Reversed, Equal }.Zip(presses, static (row, count) => (row, (int?)count)),
            .. Rows.CreateRandom(12, 7).Select(static row => (row.Select(Math.Abs).ToArray(), (int?)null))], input =>
        {
            var (row, count) = input;
            using var driver = Open(scene);
            Assert.Equal(ownRow, SortLesson.ReadRow(driver));
            DataFactory.Instance.GetArrayDataProvider().SetCustomList(row);
            GameController.Instance.OnRestart();
            driver.Settle();
            Assert.Equal(row, SortLesson.ReadRow(driver));
            var steps = ThereAndBack.Play(driver);
            Assert.Equal(count ?? steps, steps);
            driver.PressToTheEnd("NextButton");
            Assert.Equal(row.Order(), SortLesson.ReadRow(driver));
        });

    [Theory]
    [InlineData("BubbleSort", 1, "bubble_sort_compare_and_swap", 0, 1, 8, 4)]
    [InlineData("BubbleSort", 7, "bubble_sort_compare_and_go", 0, 1)]
    [InlineData("SelectionSort", 7, "selection_sort_minimum_is_found", 5, 1)]
    [InlineData("SelectionSort", 8, "selection_sort_looking_for_a_minimum_on_sub_array", "9, 4, 8, 7, 2, 5")]
    [InlineData("InsertionSort", 1, "insertion_sort_2_start", "4, 8", 4, 1, 0)]
    [InlineData("InsertionSort", 3, "insertion_sort_4", 2, 2, 8, "temp", 0, 1)]
    [InlineData("InsertionSort", 4, "insertion_sort_8", 0, 2)]
    [InlineData("QuickSort", 1, "quick_sort_chose_pivot", 0, 6, 3)]
    [InlineData("QuickSort", 6, "quick_sort_left_pointer_after_swapping_both_by_one", 0, 6)]
    [InlineData("QuickSort", 15, "quick_sort_finish_partition")]
    [InlineData("QuickSort", 16, "quick_sort_consider_part_to_divide", "0, 1, 3")]
    public void What_is_said_fits_the_step(string scene, int step, string key, params object[] arguments)
    {
        using var driver = Open(scene);
        for (; step > 0; step--, driver.Settle())
            driver.Press("NextButton");
        Assert.Equal(TextLookup.Format(key, arguments), driver.Message);
    }

    private static AppDriver Open(string scene)
    {
        var driver = new AppDriver();
        driver.Open(AllTopics.Get(scene));
        return driver;
    }
}
