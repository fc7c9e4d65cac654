namespace Merovane.App.Tests;

public sealed class GameMenuTests : IDisposable
{
    private readonly AppDriver driver = new(adjust: static options => options with
    {
        Topics = TopicTable.All.Select(static topic => topic with { Build = static () => new CodeScene() }),
    });

    public void Dispose() => driver.Dispose();

    [Theory]
    [InlineData("hs_bubble_sort", "code manual random restart close")]
    [InlineData("hs_stack", "code restart close")]
    [InlineData("hs_dijkstra", "code examples restart close")]
    [InlineData("hs_avl_tree", "code random clear close")]
    [InlineData("hs_red_black_tree", "code random clear settings close")]
    public void Every_topic_has_its_own_entries(string card, string entries)
    {
        driver.Open(AllTopics.Get(card));
        driver.PressAndSettle("Menu");
        var shown = driver.World.Root.FindAll<MenuEntry>().OrderBy(entry => entry.Position.Y).ToList();
        Assert.Equal(entries, string.Join(' ', shown.Select(entry => entry.Name["game_menu_".Length..])));
        Assert.Equal(Enumerable.Range(0, shown.Count).Select(row => 120f + 104 * row), shown.Select(entry => entry.Position.Y));
        Assert.All(shown, entry => Assert.Equal(836, entry.Position.X));

        driver.Escape();
        driver.Tick(3);
        driver.PressAndSettle("game_menu_close");
        Assert.Empty(driver.World.Root.FindAll<MenuEntry>());
        Assert.Equal(UiEventType.Ready, GameController.Instance.LastUiState);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(15)]
    public void The_menu_opens_again_while_it_closes(int ticks)
    {
        driver.Open(AlgorithmKind.Stack);
        driver.PressAndSettle("Menu");
        var open = driver.Describe();
        driver.Escape();
        driver.Tick(ticks);
        var place = driver.Find("game_menu_close").Position;
        driver.Press("Menu");
        Assert.Equal(place, driver.Find("game_menu_close").Position);
        driver.Settle();
        Assert.Equal(open, driver.Describe());
        driver.PressAndSettle("game_menu_code");
        Assert.NotNull(driver.TryFind("Listing"));
    }

    [Theory]
    [InlineData(3)]
    [InlineData(60)]
    public void A_menu_that_is_reset_is_gone_at_once_and_opens_as_ever(int ticks)
    {
        driver.Open(AlgorithmKind.Stack);
        driver.PressAndSettle("Menu");
        var open = driver.Describe();
        driver.Escape();
        driver.Settle();
        driver.Press("Menu");
        driver.Tick(ticks);
        var menu = driver.World.Root.Find<GameMenuLayout>()!;
        menu.ResetClosed();
        Assert.False(menu.IsOpen);
        Assert.Null(driver.TryFind("game_menu_code"));
        driver.Settle();
        driver.PressAndSettle("Menu");
        Assert.Equal(open, driver.Describe());
    }

    /// <summary>The end of the first way out comes late, in the middle of the second.</summary>
    [Fact]
    public void A_menu_that_is_closed_once_more_goes_softly()
    {
        driver.Open(AlgorithmKind.Stack);
        driver.PressAndSettle("Menu");
        driver.Escape();
        driver.Tick(5);
        driver.Press("Menu");
        driver.Tick(3);
        driver.Click((300, 400));
        var seen = 1f;
        for (; driver.TryFind("game_menu_close") is { } entry; driver.Tick())
            seen = entry.Get<CanvasGroup>()!.Alpha;
        Assert.InRange(seen, 0, 0.15f);
    }

    [Fact]
    public void Nothing_is_seen_of_the_entries_that_wait_beside_the_stage()
    {
        driver.Open(AlgorithmKind.Stack);
        driver.Press("Menu");
        Watch();
        driver.Escape();
        Watch();

        void Watch()
        {
            for (driver.Tick(); driver.World.IsMoving; driver.Tick())
                foreach (var entry in driver.World.Root.FindAll<MenuEntry>().Where(static entry => entry.Position.X >= Stage.Width))
                    Assert.InRange(entry.Object.Get<CanvasGroup>()!.Alpha, 0, 0.1f);
        }
    }

    [Fact]
    public void The_code_opens_over_the_topic_and_closes_before_it()
    {
        driver.Open(AlgorithmKind.Stack);
        driver.PressAndSettle("Menu", "game_menu_code");
        Assert.Equal(UiEventType.CheckCodeOpen, GameController.Instance.LastUiState);
        driver.Escape();
        driver.Escape();
        driver.Settle();
        Assert.Equal(UiEventType.CheckCodeClose, GameController.Instance.LastUiState);
        driver.PressAndSettle("Menu");
        driver.Press("game_menu_code");
        driver.Tick(3);
        driver.Escape();
        driver.Settle();
        Assert.Equal(UiEventType.CheckCodeClose, GameController.Instance.LastUiState);
        driver.Escape();
        driver.Settle();
        Assert.Equal(UiEventType.Null, GameController.Instance.LastUiState);
    }

    [Fact]
    public void A_hint_leads_to_the_code_once()
    {
        driver.Open(AlgorithmKind.Stack);
        GameController.Instance.ShowCheckTheCodeHint();
        driver.Tick(10);
        var alpha = Hint!.Get<CanvasGroup>()!.Alpha;
        GameController.Instance.ShowCheckTheCodeHint();
        Assert.InRange(Hint!.Get<CanvasGroup>()!.Alpha, alpha, 1);
        driver.Settle();
        driver.PressAndSettle("CheckTheCodeHint");
        Assert.Null(Hint);
        Assert.NotNull(driver.TryFind("game_menu_code"));
        GameController.Instance.ShowCheckTheCodeHint();
        Assert.Null(Hint);
    }

    [Fact]
    public void The_hint_at_the_code_goes_with_Undo_and_comes_again_only_if_nobody_could_read_it()
    {
        driver.Open(AlgorithmKind.Stack);
        foreach (var ticks in new[] { 3, 60 })
        {
            GameController.Instance.ShowCheckTheCodeHint();
            driver.Tick(ticks);
            Assert.NotNull(Hint);
            GameController.Instance.OnUndoClicked();
            driver.Settle();
            Assert.Null(Hint);
        }
        GameController.Instance.ShowCheckTheCodeHint();
        Assert.Null(Hint);
    }

    [Fact]
    public void Who_has_opened_the_menu_needs_no_hint_at_it()
    {
        driver.Open(AlgorithmKind.Stack);
        driver.Press("Menu");
        GameController.Instance.ShowCheckTheCodeHint();
        Assert.Null(Hint);
    }

    [Fact]
    public void The_hint_at_the_code_goes_with_its_topic()
    {
        driver.Open(AlgorithmKind.Stack);
        GameController.Instance.ShowCheckTheCodeHint();
        driver.Settle();
        driver.GoHome();
        driver.Open(AlgorithmKind.Queue);
        Assert.Null(Hint);
    }

    private SceneObject? Hint => driver.TryFind("CheckTheCodeHint");
}
