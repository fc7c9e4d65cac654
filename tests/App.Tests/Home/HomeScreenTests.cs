namespace Merovane.App.Tests;

public sealed class HomeScreenTests : IDisposable
{
    private readonly AppDriver driver = new(adjust: options => options with
    {
        Topics = TopicTable.All.Select(static topic => topic with { Build = static () => new SceneObject() }),
    });

    public void Dispose() => driver.Dispose();

    [Fact]
    public void All_cards_stand_in_their_places()
    {
        Assert.Multiple(() => StagePicture.Check(driver.World, "home"), ScrollDown, () => StagePicture.Check(driver.World, "home-end"));
        Assert.Equal(TopicTable.All.Count(static topic => topic.Card is not null), driver.World.Root.FindAll<MainMenuButton>().Count);
    }

    [Theory]
    [InlineData(1366)]
    [InlineData(1920)]
    public void No_paler_line_parts_the_picture_of_a_card_from_its_title(int width)
    {
        var scale = width / Stage.Width;
        using var picture = StagePicture.Draw(driver.World, scale);
        foreach (var name in new[] { "hs_array", "hs_hash_table_insert", "hs_insertion_sort" })
        {
            var (x, y, _) = driver.Find(name).WorldPosition;
            var blues = Enumerable.Range(100, 24).Select(row => picture.GetPixel((int)((x + 10) * scale), (int)((y + row) * scale)).Blue);
            Assert.Equal(blues.OrderDescending(), blues);
        }
    }

    [Fact]
    public void A_card_rises_softly_and_sinks_at_once()
    {
        var card = driver.Find("hs_stack");
        driver.World.Pointer.Move((card.WorldPosition.X + 20, card.WorldPosition.Y + 20));
        Assert.InRange(Rise(), 0.1f, 1);
        driver.Settle();
        Assert.Equal(4, Rise());
        driver.World.Pointer.Press((card.WorldPosition.X + 20, card.WorldPosition.Y + 20));
        Assert.Equal(-3, Rise());

        float Rise() => -card.Children[0].Position.Y;
    }

    [Fact]
    public void Two_quick_clicks_open_one_topic()
    {
        driver.Press("hs_stack");
        driver.PressAndSettle("hs_queue");
        Assert.Equal(AlgorithmKind.Stack, GameManager.Instance.Scene);
        Assert.False(driver.World.Scenes.IsLoaded("DsQueueScene"));
        Assert.Null(driver.TryFind("hs_stack"));

        driver.Escape();
        driver.Settle();
        ScrollDown();
        driver.PressAndSettle("hs_dijkstra");
        Assert.Equal(AlgorithmKind.DijkstraAlgorithm, GameManager.Instance.Scene);
    }

    [Fact]
    public void A_topic_is_ready_a_moment_after_the_click()
    {
        driver.Press("hs_bubble_sort");
        driver.Tick(18);
        Assert.Equal(UiEventType.Ready, GameController.Instance.LastUiState);
    }

    [Fact]
    public void Escape_closes_one_thing_after_the_other_and_the_program_last()
    {
        driver.Press("Options");
        driver.Tick(2);
        driver.Escape();
        driver.Settle();
        Assert.Null(driver.TryFind("options_terms"));
        driver.PressAndSettle("Options");
        driver.PressAndSettle("options_terms");
        Assert.Null(driver.TryFind("options_share"));

        driver.Escape();
        driver.Escape();
        driver.Settle();
        Assert.False(driver.World.IsClosed);
        driver.Escape();
        Assert.True(driver.World.IsClosed);
    }

    [Fact]
    public void The_wheel_moves_the_cards_from_the_header_but_not_behind_an_open_menu()
    {
        var card = driver.Find("hs_stack");
        var before = card.WorldPosition;
        driver.PressAndSettle("Options");
        ScrollDown();
        Assert.Equal(before, card.WorldPosition);
        driver.Escape();
        driver.Settle();
        ScrollDown();
        Assert.True(card.WorldPosition.Y < before.Y);
    }

    private void ScrollDown()
    {
        driver.World.Pointer.Wheel((600, 20), (0, -100));
        driver.Settle();
    }
}
