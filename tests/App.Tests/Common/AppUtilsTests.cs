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
    public void A_sample_may_hold_the_greatest_number() => Assert.Equal(Enumerable.Range(0, 9), AppUtils.RandomSample(0, 8, 9).Order());
}
