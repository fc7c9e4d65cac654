using Merovane.App.Topics.ArrayExercises;

namespace Merovane.App.Tests.Topics;

public sealed class ArraySearchTests : IDisposable
{
    private readonly AppDriver driver = new();

    public void Dispose() => driver.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_search_finds_what_is_there_and_nothing_else(bool isBinary)
    {
        var board = Open<SearchBoard>(isBinary);
        var random = new Random(7);
        for (var row = 0; row < 100; row++)
        {
            int[] values = [.. Enumerable.Range(0, SearchBoard.Count).Select(_ => random.Next(99))];
            if (isBinary)
                Array.Sort(values);
            board.Row.Values.Set(values);
            for (var value = 0; value < 99; value++)
            {
                Search(board, values, value);
                var places = driver.World.Seen<CellFrame>().Select(frame => Enumerable.Range(0, SearchBoard.Count).Single(i => MathF.Abs(board.Row.PlaceOf(i).X - frame.Position.X) < 0.01f)).ToList();
                Assert.Equal(values.Contains(value) ? 1 : 0, places.Count);
                Assert.All(places, place => Assert.Equal(value, values[place]));
                AssertNothingIsLeft();
            }
        }
    }

    /// <summary>Where left and right stand after each look, in tenths of a cell beside its middle where both have met.</summary>
    [Theory]
    [InlineData(23, "0 9, 5 9, 5 6")]
    [InlineData(16, "0 9")]
    [InlineData(20, "0 9, 5 9, 5 6, 5 4")]
    [InlineData(89, "0 9, 5 9, 8 9, 9- 9, 9 8")]
    [InlineData(95, "0 9, 5 9, 8 9, 9- 9, 10 9")]
    [InlineData(1, "0 9, 0 3, 0 0+, 0 -1")]
    public void The_markers_stand_at_both_ends_of_what_is_left(int value, string expected)
    {
        var board = Open<BinarySearchBoard>(isBinary: true);
        var steps = new StepTable();
        ArraySearches.WriteBinary([2, 5, 8, 12, 16, 23, 38, 56, 72, 91], value, board, steps);
        var stands = new List<string>();
        for (var i = 0; i < steps.Count; i++)
        {
            driver.World.WithoutMotion(() => steps[i].Play());
            if (driver.World.Seen<BoundMarker>().ToList() is [var left, var right] && stands.LastOrDefault() != $"{CellOf(left)} {CellOf(right)}")
                stands.Add($"{CellOf(left)} {CellOf(right)}");
        }
        Assert.Equal(expected, string.Join(", ", stands));

        static string CellOf(BoundMarker marker)
        {
            var cell = marker.Position.X / 1.44f + 4.5f;
            var middle = MathF.Round(cell);
            return $"{middle}{(cell > middle + 0.01f ? "+" : cell < middle - 0.01f ? "-" : "")}";
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_new_value_or_row_in_the_middle_of_a_step_leaves_nothing_of_the_old_search(bool isBinary)
    {
        Open<SearchBoard>(isBinary);
        for (var ticks = 0; ticks < 24; ticks++)
        {
            Choose("Search");
            for (var step = 0; step < 1 + ticks % 4; step++)
            {
                driver.Settle();
                driver.Press("NextButton");
            }
            driver.Tick(ticks);
            var hasNewRow = ticks % 2 == 0;
            Choose(hasNewRow ? "Values" : "Search");
            driver.Settle();
            AssertNothingIsLeft();
            Assert.Empty(driver.World.Seen<CellFrame>());
            Assert.Equal(!hasNewRow, driver.IsEnabled("NextButton"));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Next_answers_as_soon_as_a_value_is_chosen(bool isBinary)
    {
        Open<SearchBoard>(isBinary);
        for (var search = 0; search < 2; search++)
        {
            Choose("Search");
            var message = driver.Message;
            driver.Press("NextButton");
            Assert.NotEqual(message, driver.Message);
            driver.Settle();
            Assert.Contains(driver.World.Seen<Tag>(), static tag => tag.Name == "Result");
        }
    }

    [Fact]
    public void A_row_that_falls_cannot_be_searched_by_halving()
    {
        Open<SearchBoard>(isBinary: true);
        driver.Press("Values");
        driver.ClickText(TextLookup.GetPlain("values_fill_zeros"));
        foreach (var first in new[] { 0, 5, 0 })
        {
            driver.World.Root.Find<InputValueScript>()!.SetValue(first);
            driver.Settle();
            Assert.Equal(first == 0, driver.World.Root.Find<OkButton>()!.IsEnabled());
            Assert.Equal(first > 0, driver.World.Seen<Label>().Any(static label => label.Text == TextLookup.FormatPlain("array_is_not_sorted_at", 0, 1)));
        }
    }

    private T Open<T>(bool isBinary) where T : SearchBoard
    {
        driver.Open(isBinary ? AlgorithmKind.ArrayBinarySearch : AlgorithmKind.ArrayLinearSearch);
        return driver.World.Root.Find<T>()!;
    }

    private void Search(SearchBoard board, int[] values, int value)
    {
        var steps = new StepTable();
        if (board is BinarySearchBoard binary)
            ArraySearches.WriteBinary(values, value, binary, steps);
        else
            ArraySearches.WriteLinear(values, value, board, steps);
        driver.World.WithoutMotion(() =>
        {
            board.Begin(value).Play();
            for (var i = 0; i < steps.Count; i++)
                steps[i].Play();
        });
    }

    private void Choose(string button)
    {
        driver.Press(button);
        driver.ClickText("OK");
    }

    private void AssertNothingIsLeft()
    {
        Assert.DoesNotContain(driver.World.Seen<Renderer>(), static look => look is BoundMarker or PointerPill || look.Name == "Outside");
        Assert.Equal(SearchBoard.Count, driver.World.Seen<ArrayCell>().Count(static cell => cell.Alpha == 1));
    }
}
