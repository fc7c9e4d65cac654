namespace Merovane.App.Tests;

public sealed class AppUtilsTests
{
    [Theory]
    [InlineData("0th 1st 2nd 3rd 4th", 0, 1, 2, 3, 4)]
    [InlineData("11th 12th 13th", 11, 12, 13)]
    [InlineData("21st 22nd 101st 111th", 21, 22, 101, 111)]
    public void Places_in_an_order_have_their_endings(string expected, params int[] numbers) =>
        Assert.Equal(expected, string.Join(' ', numbers.Select(AppUtils.Ordinal)));

    [Theory]
    [InlineData("", "")]
    [InlineData("a", "<b>a</b>")]
    [InlineData("a and b", "<b>a</b> and <b>b</b>")]
    [InlineData("a, b and c", "<b>a</b>, <b>b</b> and <b>c</b>")]
    public void Texts_join_as_in_a_sentence(string plain, string bold)
    {
        var items = plain.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries).Where(item => item != "and").ToList();
        Assert.Equal(plain, AppUtils.JoinWithConjunction(items, "and"));
        Assert.Equal(bold, AppUtils.JoinWithConjunction(items, "and", isBold: true));
        Assert.Equal(plain.Replace(" and", ","), AppUtils.JoinWithCommas(items));
    }

    [Theory]
    [InlineData(7, 0, 20)]
    [InlineData(20, 0, 20)]
    [InlineData(0, 0, 20)]
    [InlineData(3, -5, int.MaxValue)]
    public void Distinct_numbers_are_distinct_and_in_range(int count, int min, int max)
    {
        var numbers = AppUtils.RandomDistinctList(count, min, max);
        Assert.Equal(count, numbers.Distinct().Count());
        Assert.All(numbers, number => Assert.InRange(number, min, max - 1));
    }

    [Theory]
    [InlineData(21, 0, 20, "Range 0 to 20 (20 values), or count 21 is illegal")]
    [InlineData(3, 5, 5, "Range 5 to 5 (0 values), or count 3 is illegal")]
    [InlineData(-1, 0, 5, "Range 0 to 5 (5 values), or count -1 is illegal")]
    public void Impossible_lists_are_refused(int count, int min, int max, string message) =>
        Assert.Equal(message, Assert.Throws<ArgumentOutOfRangeException>(() => AppUtils.RandomDistinctList(count, min, max)).Message);

    [Fact]
    public void Excluded_numbers_never_come()
    {
        Assert.Equal(99, AppUtils.RandomExcept(0, 99, Enumerable.Range(0, 99)));
        Assert.Throws<ArgumentOutOfRangeException>(() => AppUtils.RandomExcept(0, 1, [0, 1]));
        Assert.Equal(Enumerable.Range(0, 9), AppUtils.RandomSample(0, 8, 9).Order());
    }

    [Fact]
    public void Numbers_compare_and_convert()
    {
        Assert.Equal(25, AppUtils.Remap(0.25f, 0, 20, 1, 40));
        Assert.True(AppUtils.ApproximatelyEqual((1000, 0), (1000.0005f, 0)));
        Assert.False(AppUtils.ApproximatelyEqual((1, 0), (1.0005f, 0)));
        Assert.Equal(0, AppUtils.ParseInt(null));
        Assert.Throws<FormatException>(() => AppUtils.ParseInt("x"));
    }

    [Fact]
    public void Numbered_objects_are_found_in_order()
    {
        using var world = new World();
        var row = world.Root.Add(new SceneObject { Children = [new Shape { Name = "Item 10" }, new SceneObject("Item x"), new Shape { Name = "Item 9" }] });
        Assert.Equal(["Item 9", "Item 10"], AppUtils.GetChildrenSortedByNumber<Shape>(row, "Item ").Select(shape => shape.Name));
        row.Add(new SceneObject { Children = [new Shape { Name = "Item 2" }] });
        Assert.Equal(["Item 2", "Item 9", "Item 10"], AppUtils.FindAllSortedByNumber<Shape>("Item ").Select(shape => shape.Name));
    }

    [Fact]
    public void Lines_go_to_the_end_of_a_file()
    {
        using var folder = new TemporaryFolder();
        var logs = Path.Combine(folder.Path, "logs");
        Assert.True(AppUtils.AppendLineToFile(logs, "steps.txt", "one"));
        Assert.True(AppUtils.AppendLineToFile(logs, "steps.txt", "two"));
        Assert.Equal("one\ntwo\n", File.ReadAllText(Path.Combine(logs, "steps.txt")));
        Assert.False(AppUtils.AppendLineToFile(Path.Combine(logs, "steps.txt"), "no folder", "three"));
    }
}
