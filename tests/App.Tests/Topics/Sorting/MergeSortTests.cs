namespace Merovane.App.Tests.Topics.Sorting;

public sealed class MergeSortTests
{
    [Theory]
    [InlineData(new[] { 8, 0, 5, 2, 3, 10, 1 }, 10)]
    [InlineData(new[] { 6, 5, 4, 3, 2, 1, 0 }, null)]
    public void What_is_said_depends_on_the_values(int[] row, int? lastOfAll)
    {
        using var driver = SortLesson.Open(AlgorithmKind.MergeSort, row);
        var said = new List<string?>();
        for (; driver.IsEnabled("NextButton"); driver.Settle())
        {
            driver.Press("NextButton");
            said.Add(driver.Message);
        }
        Assert.Equal(75, said.Count);
        var first = TextLookup.Get("merge_sort_show_aux_array_first_appear");
        Assert.Equal((5, 1), (said.IndexOf(first), said.Count(text => text == first)));
        Assert.Equal(5, said.Count(text => text == TextLookup.Get("merge_sort_show_aux_array")));
        Assert.Equal(lastOfAll is { } value ? said.Count - 8 : -1,
            said.IndexOf(TextLookup.Format("merge_sort_copy_last_value_to_auxiliary_array_finally", lastOfAll ?? 6)));
        Assert.Contains(TextLookup.Format("merge_sort_look_left_part", Join(row[..4]), Join(row[4..])), said);
        Assert.Contains(TextLookup.Format("merge_sort_look_at_sorted_part", $"{Join(row[..4].Order())}\u00a0| {Join(row[4..].Order())}"), said);
        Assert.StartsWith(TextLookup.Get("merge_sort_array_sorted"), said[^1]);

        static string Join(IEnumerable<int> half) => string.Join('\u00a0', half);
    }
}
