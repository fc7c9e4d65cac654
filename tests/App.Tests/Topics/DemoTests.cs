namespace Merovane.App.Tests.Topics;

public sealed class DemoTests : IDisposable
{
    private readonly AppDriver driver = new();

    public DemoTests() => driver.Open(AlgorithmKind.Demo);

    public void Dispose() => driver.Dispose();

    [Fact]
    public void Every_picture_on_the_way_back_is_the_one_seen_on_the_way_there() => Assert.Equal(2, ThereAndBack.Play(driver));

    [Theory]
    [InlineData(AlgorithmKind.Demo, "game_menu_restart")]
    [InlineData(AlgorithmKind.BubbleSort, "game_menu_random")]
    [InlineData(AlgorithmKind.DijkstraAlgorithm, "game_menu_examples")]
    public void The_end_offers_what_the_menu_has(AlgorithmKind topic, string entry)
    {
        driver.GoHome();
        driver.Open(topic);
        driver.PressToTheEnd("NextButton");
        Assert.Contains($" {TextLookup.GetPlain(entry)} ", driver.Message);
        Assert.Equal(GameController.Instance.HasCode, driver.TryFind("CheckTheCodeHint") is not null);
        driver.PressAndSettle("Menu");
        Assert.NotNull(driver.TryFind(entry));
    }

    [Fact]
    public void Next_does_not_blink_while_the_scene_opens()
    {
        GameController.Instance.OnBackClicked();
        driver.Settle();
        GameManager.Instance.Open(TopicTable.Get(AlgorithmKind.Demo));
        for (driver.Tick(); driver.World.IsMoving; driver.Tick())
            Assert.NotEqual(ButtonState.Disabled, driver.Find("NextButton").Get<NextButton>()!.State);
    }

    [Fact]
    public void A_press_in_the_middle_of_a_motion_is_no_step()
    {
        for (var i = 0; i < 30; i++)
        {
            driver.Press("NextButton");
            driver.Tick(6);
        }
        driver.Settle();
        Assert.Equal((-6f, 2f), (driver.Find("Card").WorldPosition.X, driver.Find("Card").WorldPosition.Y));

        driver.Press("UndoButton");
        driver.Tick(3);
        driver.Escape();
        driver.Settle();
        Assert.Null(driver.TryFind("Card"));
    }
}
