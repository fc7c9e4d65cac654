namespace Merovane.App.Tests;

public sealed class MenuHintCounterTests : ControlTest
{
    private const string Key = "HintKey";

    public MenuHintCounterTests()
    {
        World.Root.AddAll([new GameManager(), new DataFactory(), new GameController()]);
    }

    private static HintPanel Hint => GameController.Instance.HintPanel;

    [Fact]
    public void A_hint_that_was_taken_away_in_two_runs_never_comes_again()
    {
        for (var run = 1; run <= 2; run++)
        {
            var counter = Start();
            Ticks(20);
            Step(counter, 2);
            Assert.True(Hint.IsVisible());
            Step(counter, 1);
            Assert.Equal((run, false), (AppPrefs.GetInt(Key), Hint.IsVisible()));
            Ticks(20);
        }
        Assert.False(Start().IsShown);
        Assert.False(Hint.IsActive);
    }

    [Fact]
    public void A_hint_still_coming_in_stays_for_another_step()
    {
        var counter = Start();
        Step(counter, 3);
        Assert.Equal(0, AppPrefs.GetInt(Key));
        Ticks(20);
        Assert.True(Hint.IsVisible());
        Step(counter, 2);
        Assert.Equal(1, AppPrefs.GetInt(Key));
    }

    private static MenuHintCounter Start()
    {
        var counter = new MenuHintCounter(Key);
        counter.ShowOnce("hint");
        return counter;
    }

    private static void Step(MenuHintCounter counter, int count)
    {
        for (var i = 0; i < count; i++)
            counter.OnStep();
    }
}
