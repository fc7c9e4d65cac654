using System.Text.RegularExpressions;
using Merovane.App.Topics.SortingArray;

namespace Merovane.App.Tests.Topics.SortingArray;

public sealed partial class SortTopicTests
{
    // The programs under test need threads of the pool too.
    private static readonly ParallelOptions SomeThreads = new() { MaxDegreeOfParallelism = 4 };

    private static readonly int[][] Rows =
    [
        [5, 2, 1, 4, 0, 6, 3], [0, 1, 2, 3, 4, 5, 6], [6, 5, 4, 3, 2, 1, 0], [7, 7, 7, 7, 7, 7, 7], [-3, 12, -99, 0, -3, 99, -50],
        .. RandomRows(50),
    ];

    public static TheoryData<AlgorithmKind, PartitionScheme> Lessons => new()
    {
        { AlgorithmKind.BubbleSort, PartitionScheme.None },
        { AlgorithmKind.SelectionSort, PartitionScheme.None },
        { AlgorithmKind.InsertionSort, PartitionScheme.None },
        { AlgorithmKind.QuickSort, PartitionScheme.Lomuto },
        { AlgorithmKind.QuickSort, PartitionScheme.Hoare },
    };

    [Theory]
    [MemberData(nameof(Lessons))]
    public void Every_step_can_be_taken_back(AlgorithmKind kind, PartitionScheme scheme) =>
        Parallel.ForEach(Rows, SomeThreads, row =>
        {
            using var driver = Open(kind, scheme, row);
            Assert.Equal(row, ReadRow(driver));
            ThereAndBack.Play(driver, kind == AlgorithmKind.QuickSort ? WithoutFocus : null);
        });

    [Theory]
    [MemberData(nameof(Lessons))]
    public void Impatient_clicks_spoil_nothing(AlgorithmKind kind, PartitionScheme scheme)
    {
        using var driver = Open(kind, scheme, Rows[0]);
        var random = new Random(3);
        var start = Look(driver);
        for (var click = 0; click < 400; click++)
        {
            driver.Press(random.Next(3) > 0 ? "NextButton" : "UndoButton");
            driver.Tick(random.Next(12));
        }
        PressToTheEnd(driver, "UndoButton");
        Assert.Equal(start, Look(driver));

        PressToTheEnd(driver, "NextButton");
        Assert.Equal(Rows[0].Order(), ReadRow(driver));

        driver.Press("UndoButton");
        driver.Tick(3);
        driver.Escape();
        driver.Settle();
        Assert.Null(driver.World.Root.Find<SortArray>());
    }

    /// <summary>Going back, quick sort shows the range that a part came from, not the part that was sorted before it.</summary>
    private static string WithoutFocus(string look) => look.Contains("/SortArray/") ? Alpha().Replace(look, "") : look;

    private static AppDriver Open(AlgorithmKind kind, PartitionScheme scheme, int[] row)
    {
        var driver = new AppDriver();
        AppUtils.SaveIntList("SortArrayKey", row);
        AppPrefs.SetChoice("QuickSortPartitionSchemeKey", scheme);
        GameManager.Instance.Open(TopicTable.Get(kind));
        driver.Settle();
        return driver;
    }

    private static List<string> Look(AppDriver driver) => driver.Describe().Where(look => look.Contains("/SortArray/")).ToList();

    private static void PressToTheEnd(AppDriver driver, string button)
    {
        driver.Settle();
        while (driver.Find(button).Get<UiButton>()!.IsEnabled())
        {
            driver.Press(button);
            driver.Settle();
        }
    }

    private static IEnumerable<int> ReadRow(AppDriver driver) => driver.World.Root.FindAll<ValueLabel>()
        .OrderBy(value => value.WorldPosition.X)
        .Select(value => int.Parse(value.Text));

    [GeneratedRegex("alpha (0.25|1.00)")]
    private static partial Regex Alpha();

    private static IEnumerable<int[]> RandomRows(int count)
    {
        var random = new Random(11);
        return Enumerable.Range(0, count).Select(_ => Enumerable.Range(0, 7).Select(_ => random.Next(-9, 10)).ToArray());
    }
}
