namespace Merovane.App.Tests;

/// <summary>What learners do who cannot wait.</summary>
public sealed class ImpatienceTests : IDisposable
{
    private readonly AppDriver driver = new();

    public void Dispose() => driver.Dispose();

    [Fact]
    public void Clicks_that_hurry_ahead_of_a_closing_menu_open_one_topic()
    {
        driver.PressAndSettle("Options");
        driver.Press("options_demo");
        for (var i = 0; i < 20; i++)
        {
            driver.Tick();
            driver.Click((200, 230));
        }
        driver.Settle();
        driver.Escape();
        driver.Settle();
        Assert.NotNull(driver.TryFind("hs_bubble_sort"));
        Assert.False(driver.World.Scenes.IsLoaded("BubbleSort2"));
    }

    [Fact]
    public void Clicks_in_the_tick_that_brings_a_topic_open_nothing_over_it()
    {
        driver.Press("hs_bubble_sort");
        driver.Press("Options");
        if (driver.TryFind("Language") is not null)
            driver.Press("Language");
        driver.Settle();
        Assert.False(BaseDialog.IsAnyVisible);
        driver.PressAndSettle("Menu");
        Assert.NotNull(driver.TryFind("game_menu_code"));
    }

    [Fact]
    public void A_second_Escape_in_a_hurry_leaves_the_topic_but_not_the_program()
    {
        driver.Open(AlgorithmKind.BubbleSort);
        for (var i = 0; i < 3; i++)
        {
            driver.Escape();
            driver.Tick(10);
        }
        driver.Settle();
        Assert.False(driver.World.IsClosed);
        driver.Escape();
        Assert.True(driver.World.IsClosed);
    }

    [Fact]
    public void A_hint_in_front_of_a_dialog_tells_of_each_text_whether_it_was_copied()
    {
        driver.Open(AlgorithmKind.BubbleSort);
        driver.PressAndSettle("Info");
        foreach (var (isCopied, hint) in new[] { (true, "Text copied"), (false, "The text could not be copied."), (true, "Text copied") })
        {
            driver.Platform.CopiesTexts = isCopied;
            driver.World.Pointer.Press((667, 350));
            driver.Tick(150);
            Assert.Equal(hint, driver.World.Seen<Label>().Last().Text);
            driver.World.Pointer.Release((667, 350));
        }
    }
}
