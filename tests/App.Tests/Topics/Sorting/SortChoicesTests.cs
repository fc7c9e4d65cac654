using Merovane.App.Topics.Sorting;
using static Merovane.App.Tests.Topics.Sorting.SortLesson;

namespace Merovane.App.Tests.Topics.Sorting;

public sealed class SortChoicesTests
{
    [Fact]
    public void Random_values_stay_until_others_are_chosen()
    {
        using var driver = Open(AlgorithmKind.BubbleSort, [5, 2, 1, 4, 0, 6, 3]);
        GameController.Instance.OnRandom();
        driver.Settle();
        var values = ReadRow(driver);
        Assert.Equal(7, values.Distinct().Count());
        Assert.All(values, value => Assert.InRange(value, 0, 19));

        driver.PressToTheEnd("NextButton");
        GameController.Instance.OnRestart();
        driver.Settle();
        Assert.Equal(values, ReadRow(driver));

        driver.Escape();
        driver.Settle();
        driver.Open(AlgorithmKind.InsertionSort);
        Assert.Equal(values, ReadRow(driver));
    }

    [Theory]
    [InlineData("5,2,1,4,0,6", "5,2,1,4,0,6,3")]
    [InlineData("9,8,7,6,5,4,3,2", "5,2,1,4,0,6,3")]
    [InlineData("1,2,x,4,5,6,7", "5,2,1,4,0,6,3")]
    [InlineData("", "5,2,1,4,0,6,3")]
    [InlineData("1,2,3,4,5,100,-2000000000", "1,2,3,4,5,99,-99")]
    public void Stored_values_that_cannot_be_used_stay_as_they_are(string stored, string shown)
    {
        using var driver = new AppDriver();
        AppPrefs.SetString("SortArrayKey", stored);
        driver.Open(AlgorithmKind.BubbleSort);
        Assert.Equal(shown, string.Join(',', ReadRow(driver)));
        Assert.Equal(stored, AppPrefs.GetString("SortArrayKey"));
    }

    [Fact]
    public void The_partition_is_chosen_above_the_array()
    {
        using var driver = Open(AlgorithmKind.QuickSort, [5, 2, 1, 4, 0, 6, 3]);
        driver.PressToTheEnd("NextButton");
        driver.PressAndSettle("Context");
        Assert.Single(driver.Describe(), static look => look.Contains("/PageGround"));
        driver.Escape();
        Assert.Null(driver.TryFind("partition_scheme_hoare"));
        Assert.NotNull(driver.TryFind("CheckTheCodeHint"));
        driver.PressAndSettle("Context", "partition_scheme_hoare");
        Assert.Null(driver.TryFind("CheckTheCodeHint"));
        Assert.Equal([5, 2, 1, 4, 0, 6, 3], ReadRow(driver));
        Assert.Equal("Hoare partition", driver.Find("Context").Get<SmallActionButton>()!.Caption);

        driver.PressAndSettle("NextButton");
        Assert.Equal(TextLookup.Get("hoare_show_pivot"), driver.Message);
        Assert.Equal("Hoare", AppPrefs.GetString("QuickSortPartitionSchemeKey"));

        driver.PressAndSettle("Context");
        driver.Press("partition_scheme_hoare");
        driver.Tick(8);
        // It comes with the row.
        Assert.InRange(driver.World.Root.Find<PartitionSelectPanel>()!.Alpha, 0.3f, 0.7f);
        driver.Settle();
        Assert.StartsWith(TextLookup.Get("quick_sort_initial_message"), driver.Message);
    }

    [Fact]
    public void Explanations_stay_open_at_their_page_until_the_topic_is_left()
    {
        using var driver = Open(AlgorithmKind.BubbleSort, [5, 2, 1, 4, 0, 6, 3]);
        Assert.Equal("1/3", OpenPages());
        driver.Press("Next page");
        driver.Escape();
        GameController.Instance.OnRestart();
        driver.Settle();
        Assert.Equal("2/3", OpenPages());

        driver.Escape();
        driver.Settle();
        driver.Escape();
        driver.Settle();
        driver.Open(AlgorithmKind.BubbleSort);
        Assert.Equal("1/3", OpenPages());

        string OpenPages()
        {
            driver.PressAndSettle("Info");
            return driver.World.Root.FindAll<Label>().Select(label => label.Text).Single(text => text.Contains("/3"));
        }
    }
}
