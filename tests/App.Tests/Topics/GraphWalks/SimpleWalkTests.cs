using Merovane.App.Topics.Graphs;

namespace Merovane.App.Tests.Topics.GraphWalks;

public sealed class SimpleWalkTests
{
    [Theory]
    [InlineData("SimpleDfsGraphTraversal", "Dfs", "ABDEFHCGI", "ABCDEFGHI", "ABCDEFGHI", "ABCDEFIHG")]
    [InlineData("SimpleBfsGraphTraversal", "Bfs", "ABDCEF", "ABECFD", "ABECDF", "ABFCDE")]
    public void Vertices_are_visited_in_order(string scene, string kind, params string[] orders) =>
        SideBySide.Play(orders.Index(), example =>
        {
            using var driver = Open(scene, $"{kind}GraphTraversalExampleCaseKey", $"{kind}Example{example.Index + 1}");
            Assert.Equal(example.Item.Length, ThereAndBack.Play(driver));
            var board = driver.World.Root.Find<GraphBoard>()!;
            var visited = "";
            while (driver.IsEnabled("NextButton"))
            {
                driver.PressAndSettle("NextButton");
                visited += Enumerable.Range(0, board.Graph.Count).Where(vertex => board[vertex].Look != NodeLook.Plain)
                    .Select(board.Graph.LetterOf).Except(visited).Single();
            }
            Assert.Equal(example.Item, visited);
        });

    [Theory]
    [InlineData("SimpleDfsGraphTraversal", "A BA DB DBE EBF HF HAC GC IG I")]
    [InlineData("SimpleBfsGraphTraversal", "A ABD ABD BC DE CF EF")]
    [InlineData("DetailedBfsGraphTraversal", "A A BA BAD DA  CB  ED  FC EF F")]
    public void Each_sentence_names_its_vertices(string scene, string letters)
    {
        using var driver = Open(scene);
        var said = new List<string> { ReadLetters(driver) };
        while (driver.IsEnabled("NextButton"))
        {
            driver.PressAndSettle("NextButton");
            said.Add(ReadLetters(driver));
        }
        Assert.Equal(letters, string.Join(" ", said));
    }

    [Fact]
    public void The_hint_comes_in_two_visits_and_never_again()
    {
        using var driver = new AppDriver();
        var visits = new List<bool>();
        for (var visit = 0; visit < 3; visit++)
        {
            driver.Open(AllTopics.Get("SimpleDfsGraphTraversal"));
            var isSeen = false;
            while (driver.IsEnabled("NextButton"))
            {
                driver.PressAndSettle("NextButton");
                isSeen |= GameController.Instance.HintPanel.IsVisible();
            }
            Assert.False(GameController.Instance.HintPanel.IsVisible());
            visits.Add(isSeen);
            driver.Escape();
            driver.Settle();
        }
        Assert.Equal([true, true, false], visits);
    }

    private static AppDriver Open(string scene, string? key = null, string example = "")
    {
        var driver = new AppDriver();
        if (key is not null)
            AppPrefs.SetString(key, example);
        driver.Open(AllTopics.Get(scene));
        return driver;
    }

    private static string ReadLetters(AppDriver driver) => string.Concat(driver.Message!.Split("<b>").Skip(1).Select(static part => part[0]));
}
