using static Merovane.App.Tests.Topics.Sorting.SortLesson;
using static Merovane.App.Topics.HeapSort.HeapSortColorHolder;

namespace Merovane.App.Tests.Topics.Sorting;

public sealed class HeapSortTests
{
    private static readonly int[] UsualValues = [3, 10, 7, 8, 2, 6, 1, 4, 5, 9];

    /// <summary>The array and the tree are the same thing, so they show the same values wherever a learner stops.</summary>
    [Fact]
    public void The_tree_shows_what_the_array_shows()
    {
        using var driver = Open(AlgorithmKind.HeapSort, UsualValues);
        var treeSizes = new HashSet<int>();
        var asked = 0;
        while (driver.IsEnabled("NextButton"))
        {
            driver.PressAndSettle("NextButton");
            var tree = Rows.Read(driver.Find("HeapSortTree"));
            Assert.Equal(ReadRow(driver).Take(tree.Count), tree);
            treeSizes.Add(tree.Count);

            // "Now node 4: does it have a larger child?"
            if (driver.Message!.StartsWith("Now node "))
                asked = driver.Message["Now node ".Length] - '0';
            else if (driver.Message.Contains("neither child") || driver.Message.Contains("its only child"))
                Assert.Equal(2 * asked + 2 == tree.Count, driver.Message.Contains("its only child"));
        }
        Assert.Equal(Enumerable.Range(0, 11), treeSizes.Order());
    }

    /// <summary>Colours tell whose children a value belongs to. Some eyes see red and green as one, and only blue apart from them.</summary>
    [Fact]
    public void Neighbours_with_different_parents_look_different_to_everybody()
    {
        for (var i = 1; i < UsualValues.Length; i++)
            foreach (var other in new[] { i - 1, (i - 1) / 2 }.Where(other => (other + 1) / 2 != (i + 1) / 2))
            {
                var (color, otherColor) = (GetSiblingColor(i), GetSiblingColor(other));
                var difference = MathF.Max(MathF.Abs(0.3f * (color.R - otherColor.R) + 0.7f * (color.G - otherColor.G)), MathF.Abs(color.B - otherColor.B));
                Assert.True(difference > 0.12f, $"{i} {color} and {other} {otherColor}");
            }
    }

    [Fact]
    public void The_learner_chooses_ten_values()
    {
        using var driver = Open(AlgorithmKind.HeapSort, UsualValues);
        GameController.Instance.OnManual();
        driver.Settle();
        driver.ClickText("Increasing");
        driver.ClickText("OK");
        driver.Settle();
        var chosen = ReadRow(driver);
        Assert.Equal(10, chosen.Count);
        Assert.Equal(chosen.Order(), chosen);
        Assert.Equal(chosen, AppPrefs.LoadIntList("HeapSortArrayKey"));
    }
}
