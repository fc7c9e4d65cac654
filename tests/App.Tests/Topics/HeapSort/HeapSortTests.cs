namespace Merovane.App.Tests.Topics.HeapSort;

public sealed class HeapSortTests
{
    private static readonly int[][] Rows =
    [
        [3, 10, 7, 8, 2, 6, 1, 4, 5, 9], [5, 5, 5, 5, 5, 5, 5, 5, 5, 5], [1, 2, 3, 4, 5, 6, 7, 8, 9, 10],
        [10, 9, 8, 7, 6, 5, 4, 3, 2, 1], [-3, 12, -99, 0, -3, 99, -50, -1, -2, 7],
        .. RandomRows(50),
    ];

    [Fact]
    public void Every_step_can_be_taken_back() => SideBySide.Play(Rows, row =>
    {
        using var driver = new AppDriver();
        AppUtils.SaveIntList("HeapSortArrayKey", row);
        GameManager.Instance.Open(TopicTable.Get(AlgorithmKind.HeapSort));
        driver.Settle();
        ThereAndBack.Play(driver);
    });

    private static IEnumerable<int[]> RandomRows(int count)
    {
        var random = new Random(11);
        return Enumerable.Range(0, count).Select(_ => Enumerable.Range(0, 10).Select(_ => random.Next(-9, 10)).ToArray());
    }
}
