using Merovane.App.Topics.Sorting;
using static Merovane.App.Tests.Topics.Sorting.SortLesson;

namespace Merovane.App.Tests.Topics.Sorting;

public sealed class SortTopicTests
{
    /// <summary>Every sort of the home screen, quick sort with both partitions.</summary>
    public static IEnumerable<object[]> Lessons =>
    [
        .. TopicTable.All.Where(static topic => topic.Card?.Color == Palette.GroupGreen).Select(static topic => new object[] { topic.Kind, PartitionScheme.Lomuto }),
        [AlgorithmKind.QuickSort, PartitionScheme.Hoare],
    ];

    [Theory]
    [MemberData(nameof(Lessons))]
    public void Every_row_is_sorted_in_steps_that_can_be_taken_back(AlgorithmKind kind, PartitionScheme scheme) =>
        SideBySide.Play(CreateRows(kind), row =>
        {
            using var driver = Open(kind, row, scheme);
            Assert.Equal(row, ReadRow(driver));
            ThereAndBack.Play(driver);
            driver.PressToTheEnd("NextButton");
            Assert.Equal(row.Order(), ReadRow(driver));
        });

    /// <summary>The bracket grows value by value, and the smallest value so far can be read while others are compared with it.</summary>
    [Theory]
    [InlineData(AlgorithmKind.BubbleSort)]
    [InlineData(AlgorithmKind.SelectionSort)]
    public void What_is_marked_as_sorted_has_its_final_place(AlgorithmKind kind)
    {
        var row = Rows.Create(SortBoard.Length).First();
        using var driver = Open(kind, row);
        var board = driver.World.Root.Find<SortBoard>()!;
        var counts = new HashSet<int>();
        while (driver.IsEnabled("NextButton"))
        {
            driver.PressAndSettle("NextButton");
            var (bracket, label, now) = (board.SortedBracket, board.ItemLabel, ReadRow(driver));
            Assert.True(label.Alpha == 0 || driver.Find($"Item {label.Index}").Get<ArrayCell>()!.Alpha == 1);
            if (bracket.Alpha == 0)
                continue;
            var sorted = Enumerable.Range(0, now.Count).Where(i => MathF.Abs(board.Row.PlaceOf(i).X - bracket.Position.X) * Stage.UnitsPerWorldUnit < bracket.Length / 2).ToList();
            Assert.Equal(sorted.Select(i => row.Order().ElementAt(i)), sorted.Select(i => now[i]));
            counts.Add(sorted.Count);
        }
        Assert.Equal([1, 2, 3, 4, 5], counts.Order());
    }

    [Theory]
    [MemberData(nameof(Lessons))]
    public void Impatient_clicks_spoil_nothing(AlgorithmKind kind, PartitionScheme scheme)
    {
        var row = CreateRows(kind).First();
        using var driver = Open(kind, row, scheme);
        ImpatientClicks.Play(driver, () => Assert.Equal(row.Order(), ReadRow(driver)));
    }
}
