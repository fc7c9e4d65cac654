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
            using var driver = new AppDriver();
            AppPrefs.SetString($"{kind}GraphTraversalExampleCaseKey", $"{kind}Example{example.Index + 1}");
            driver.Open(AllTopics.Get(scene));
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

    [Fact]
    public void The_hint_comes_until_it_could_be_read_in_two_visits()
    {
        using var driver = new AppDriver();
        var visits = new List<bool>();
        for (var visit = 0; visit < 4; visit++)
        {
            driver.Open(AllTopics.Get("SimpleDfsGraphTraversal"));
            var isSeen = false;
            while (driver.IsEnabled("NextButton"))
            {
                driver.PressAndSettle("NextButton");
                isSeen |= GameController.Instance.HintPanel.IsVisible();
                // The first time the menu takes it away at once.
                if (visit == 0 && GameController.Instance.HintPanel.IsVisible())
                    driver.PressAndSettle("Menu", "game_menu_close");
            }
            Assert.False(GameController.Instance.HintPanel.IsVisible());
            visits.Add(isSeen);
            driver.Escape();
            driver.Settle();
        }
        Assert.Equal([true, true, true, false], visits);
    }
}
