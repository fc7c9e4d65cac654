using Merovane.App.Topics.Sorting;
using static Merovane.App.Tests.Topics.Sorting.SortLesson;

namespace Merovane.App.Tests.Topics.Sorting;

public sealed class SortTopicTests
{
    private static readonly int[][] Inputs =
    [
        [5, 2, 1, 4, 0, 6, 3], [0, 1, 2, 3, 4, 5, 6], [6, 5, 4, 3, 2, 1, 0], [7, 7, 7, 7, 7, 7, 7], [-3, 12, -99, 0, -3, 99, -50],
        .. Rows.CreateRandom(10, 7),
    ];

    public static TheoryData<AlgorithmKind, PartitionScheme> Lessons => new()
    {
        { AlgorithmKind.BubbleSort, PartitionScheme.Lomuto },
        { AlgorithmKind.SelectionSort, PartitionScheme.Lomuto },
        { AlgorithmKind.InsertionSort, PartitionScheme.Lomuto },
        { AlgorithmKind.QuickSort, PartitionScheme.Lomuto },
        { AlgorithmKind.QuickSort, PartitionScheme.Hoare },
    };

    [Theory]
    [MemberData(nameof(Lessons))]
    public void Every_step_can_be_taken_back(AlgorithmKind kind, PartitionScheme scheme) =>
        SideBySide.Play(Inputs, row =>
        {
            using var driver = Open(kind, scheme, row);
            Assert.Equal(row, ReadRow(driver));
            ThereAndBack.Play(driver);
        });

    [Theory]
    [MemberData(nameof(Lessons))]
    public void Impatient_clicks_spoil_nothing(AlgorithmKind kind, PartitionScheme scheme)
    {
        using var driver = Open(kind, scheme, Inputs[0]);
        ImpatientClicks.Play(driver, () => Assert.Equal(Inputs[0].Order(), ReadRow(driver)));
    }
}
