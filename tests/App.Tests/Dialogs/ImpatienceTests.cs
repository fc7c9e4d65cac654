namespace Merovane.App.Tests;

/// <summary>What learners do who cannot wait.</summary>
public sealed class ImpatienceTests : IDisposable
{
    private readonly AppDriver driver = new();

    public void Dispose() => driver.Dispose();

    [Fact]
    public void A_double_click_leaves_open_what_it_opens()
    {
        DoubleClick("Options");
        DoubleClick("Language");
        Assert.NotNull(driver.TryFind("translation_language_polish"));
        driver.Click((100, 700));
        driver.Settle();
        Assert.Null(driver.TryFind("translation_language_polish"));

        driver.Open(AlgorithmKind.BubbleSort);
        DoubleClick("Menu");
        Assert.NotNull(driver.TryFind("game_menu_code"));
        driver.Click((100, 400));
        driver.Settle();
        Assert.Null(driver.TryFind("game_menu_code"));
    }

    [Fact]
    public void Clicks_that_hurry_ahead_of_a_closing_menu_open_one_topic()
    {
        driver.Press("Options");
        driver.Settle();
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
        driver.Press("Menu");
        driver.Settle();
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

    /// <summary>Behind each Back lies another one.</summary>
    [Theory]
    [InlineData(5)]
    [InlineData(25)]
    public void A_double_click_on_Back_closes_one_thing(int pause)
    {
        driver.Open(AlgorithmKind.Array);
        driver.Press("NextButton");
        driver.Settle();
        var said = driver.Message;
        driver.Press("array_exercise_linear_search");
        driver.Settle();
        DoubleClick("Back", pause);
        Assert.Equal(said, driver.Message);

        GameController.Instance.OnCheckTheCode();
        driver.Settle();
        DoubleClick("Back", pause);
        Assert.Equal((said, null), (driver.Message, driver.TryFind("code_panel_title")));

        driver.Press("Back");
        driver.Settle();
        Assert.Null(GameManager.Instance.Front);
    }

    [Fact]
    public void A_text_copied_from_a_dialog_is_confirmed_in_front_of_it()
    {
        driver.Open(AlgorithmKind.BubbleSort);
        driver.Press("Info");
        driver.Settle();
        driver.World.Pointer.Press((667, 350));
        driver.Tick(150);
        Assert.Equal("Text copied", driver.World.SeenLooks().Select(static seen => seen.Look).OfType<Label>().Last().Text);
    }

    /// <summary>The second click comes a little after the first and in the same place, whatever is there by then.</summary>
    private void DoubleClick(string name, int pause = 10)
    {
        var middle = AppDriver.MiddleOf(driver.Find(name));
        driver.Click(middle);
        driver.Tick(pause);
        driver.Click(middle);
        driver.Settle();
    }
}
