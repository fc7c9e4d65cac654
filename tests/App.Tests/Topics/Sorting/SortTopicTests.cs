using Merovane.App.Topics.Sorting;
using static Merovane.App.Tests.Topics.Sorting.SortLesson;

namespace Merovane.App.Tests.Topics.Sorting;

public sealed class SortTopicTests
{
    public static TheoryData<AlgorithmKind, int, PartitionScheme> Lessons => new()
    {
        { AlgorithmKind.BubbleSort, 7, PartitionScheme.Lomuto },
        { AlgorithmKind.SelectionSort, 7, PartitionScheme.Lomuto },
        { AlgorithmKind.InsertionSort, 7, PartitionScheme.Lomuto },
        { AlgorithmKind.MergeSort, 7, PartitionScheme.Lomuto },
        { AlgorithmKind.HeapSort, 10, PartitionScheme.Lomuto },
        { AlgorithmKind.QuickSort, 7, PartitionScheme.Lomuto },
        { AlgorithmKind.QuickSort, 7, PartitionScheme.Hoare },
    };

    [Theory]
    [MemberData(nameof(Lessons))]
    public void Every_row_is_sorted_in_steps_that_can_be_taken_back(AlgorithmKind kind, int length, PartitionScheme scheme) =>
        SideBySide.Play(Rows.Create(length), row =>
        {
            using var driver = Open(kind, row, scheme);
            Assert.Equal(row, ReadRow(driver));
            ThereAndBack.Play(driver);
            driver.PressToTheEnd("NextButton");
            Assert.Equal(row.Order(), ReadRow(driver));
        });

    [Theory]
    [MemberData(nameof(Lessons))]
    public void Impatient_clicks_spoil_nothing(AlgorithmKind kind, int length, PartitionScheme scheme)
    {
        var row = Rows.Create(length).First();
        using var driver = Open(kind, row, scheme);
        ImpatientClicks.Play(driver, () => Assert.Equal(row.Order(), ReadRow(driver)));
    }
}
