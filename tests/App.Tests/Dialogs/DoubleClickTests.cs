using Merovane.App.Tests.Topics.SearchTrees;
using Merovane.App.Topics.SearchTrees;

namespace Merovane.App.Tests;

/// <summary>Many learners click everything twice. The second click means what the first one has hit, whatever lies there by then.</summary>
public sealed class DoubleClickTests
{
    [Fact]
    public void A_double_click_leaves_open_what_it_opens()
    {
        using var driver = new AppDriver();
        DoubleClick(driver, "Options");
        DoubleClick(driver, "Language");
        Assert.NotNull(driver.TryFind("translation_language_polish"));
        driver.Click((100, 700));
        driver.Settle();
        Assert.Null(driver.TryFind("translation_language_polish"));

        driver.Open(AlgorithmKind.BubbleSort);
        DoubleClick(driver, "Menu");
        Assert.NotNull(driver.TryFind("game_menu_code"));
        driver.Click((100, 400));
        driver.Settle();
        Assert.Null(driver.TryFind("game_menu_code"));
    }

    /// <summary>Behind each Back lies another one.</summary>
    [Theory]
    [InlineData(5)]
    [InlineData(25)]
    public void Going_back_in_a_hurry_closes_one_thing(int pause)
    {
        using var driver = new AppDriver();
        driver.Open(AlgorithmKind.Array);
        driver.PressAndSettle("NextButton");
        var said = driver.Message;
        driver.PressAndSettle("array_exercise_linear_search");
        DoubleClick(driver, "Back", pause);
        Assert.Equal(said, driver.Message);

        driver.PressAndSettle("array_exercise_linear_search");
        driver.Escape();
        driver.Tick(pause);
        driver.Escape();
        driver.Settle();
        Assert.Equal(said, driver.Message);

        GameController.Instance.OnCheckTheCode();
        driver.Settle();
        DoubleClick(driver, "Back", pause);
        Assert.Equal((said, null), (driver.Message, driver.TryFind("code_panel_title")));

        driver.PressAndSettle("Back");
        Assert.Null(GameManager.Instance.Front);
    }

    [Fact]
    public void A_double_click_on_Back_ends_a_run_but_does_not_ask_to_leave_the_graph()
    {
        using var driver = new AppDriver();
        driver.Open(AlgorithmKind.GraphConstructor);
        driver.Click((300, 300));
        driver.Settle();
        driver.Click((600, 300));
        driver.Settle();
        driver.PressAndSettle("Apply");
        DoubleClick(driver, "Back");
        Assert.NotNull(driver.TryFind("Apply"));
        Assert.Null(driver.TryFind("OkButton"));
    }

    /// <summary>What changes over with each click would be after two what it was before.</summary>
    [Theory]
    [InlineData(10)]
    [InlineData(25)]
    public void A_double_click_changes_over_once(int pause)
    {
        using var driver = new AppDriver();
        driver.Open(AlgorithmKind.UnionFind);
        DoubleClick(driver, "Node A", pause);
        DoubleClick(driver, "Node B", pause);
        Assert.True(driver.IsEnabled("uf_button_union"));
        driver.PressAndSettle("Back");
        driver.Open(AlgorithmKind.GraphConstructor);
        DoubleClick(driver, "Mode", pause);
        Assert.True(driver.Find("Mode").Get<ModeSwitcher>()!.IsOn);
    }

    [Fact]
    public void What_a_double_click_deletes_can_be_had_back()
    {
        using var driver = new AppDriver();
        driver.Open(AlgorithmKind.GraphConstructor);
        driver.Click((300, 300));
        driver.Press("Mode");
        driver.Click((300, 300));
        driver.Tick(10);
        driver.Click((300, 300));
        driver.Tick(30);
        driver.PressAndSettle("Undo deletion");
        Assert.NotNull(driver.TryFind("Vertex A"));
    }

    /// <summary>In some lessons a place of the dock belongs to one button after the other, and Done has no way back.</summary>
    [Fact]
    public void A_double_click_does_not_press_the_button_that_follows()
    {
        using var driver = new AppDriver();
        driver.Open(AlgorithmKind.UnionFind);
        driver.PressAndSettle("Node A", "Node B");
        AssertTurns(("uf_button_union", "NextButton"), ("NextButton", "button_done"), ("button_done", "uf_button_union"));
        driver.PressAndSettle("Back");
        driver.Open(AlgorithmKind.BstInsertDelete);
        AssertTurns(("button_add", "tree_apply"), ("tree_apply", "button_done"), ("UndoButton", "button_cancel"), ("tree_apply", "button_done"), ("button_done", "button_add"));

        void AssertTurns(params (string Button, string Next)[] turns)
        {
            foreach (var (button, next) in turns)
            {
                DoubleClick(driver, button, 25);
                Assert.True(driver.TryFind(next) is not null, $"{next} after {button}");
            }
        }
    }

    /// <summary>Undo stays where it is, though Next takes the place of Done.</summary>
    [Fact]
    public void Two_quick_clicks_on_Undo_take_back_two_steps()
    {
        using var driver = new AppDriver();
        driver.Open(AlgorithmKind.BstInsertDelete, TreeKind.RedBlack);
        driver.PressAndSettle("button_add", "tree_apply", "NextButton");
        Assert.NotNull(driver.TryFind("button_done"));
        DoubleClick(driver, "UndoButton", 20);
        Assert.NotNull(driver.TryFind("tree_apply"));
    }

    [Theory]
    [InlineData(null, "Options", "Close options")]
    [InlineData(null, "Options", "options_whats_new")]
    [InlineData(null, "Options", "Language", "Close dialog")]
    [InlineData(null, "Options", "Language", "translation_language_german")]
    [InlineData(AlgorithmKind.GraphConstructor, "Info", "Close dialog")]
    public void Two_clicks_that_close_something_do_what_one_does(AlgorithmKind? topic, params string[] way) =>
        Assert.Equal(See(topic, way, static (driver, last) => driver.Press(last)), See(topic, way, static (driver, last) => DoubleClick(driver, last, 20)));

    [Fact]
    public void A_double_click_on_a_hint_sets_no_vertex_behind_it()
    {
        using var driver = new AppDriver();
        driver.Open(AlgorithmKind.GraphConstructor);
        driver.Press("Apply");
        driver.Tick(40);
        DoubleClick(driver, nameof(HintPanel), 25);
        Assert.Null(driver.TryFind("Vertex A"));
    }

    [Fact]
    public void A_double_click_that_closes_the_menu_leaves_a_node_chosen()
    {
        using var driver = new AppDriver();
        driver.Open(TreeKind.Bst);
        driver.Insert(5);
        driver.PressAndSettle("Node 5", "Menu");
        DoubleClick(driver, "game_menu_close", 25);
        Assert.NotNull(driver.TryFind("button_delete"));
    }

    [Fact]
    public void A_double_click_that_closes_a_notice_opens_no_topic_behind_it()
    {
        using var driver = new AppDriver();
        AppMessage.Instance.ShowInfo("News");
        driver.Settle();
        DoubleClick(driver, "Close message");
        Assert.Null(GameManager.Instance.Front);
    }

    private static IReadOnlyList<string> See(AlgorithmKind? topic, string[] way, Action<AppDriver, string> end)
    {
        using var driver = new AppDriver();
        if (topic is { } kind)
            driver.Open(kind);
        driver.PressAndSettle(way[..^1]);
        end(driver, way[^1]);
        driver.World.Pointer.Leave();
        driver.Settle();
        return driver.Describe();
    }

    /// <summary>The second click comes a little after the first and somewhere near: a finger misses a little, each time in another way.</summary>
    private static void DoubleClick(AppDriver driver, string name, int pause = 10)
    {
        var middle = AppDriver.MiddleOf(driver.Find(name));
        driver.Click(middle);
        driver.Tick(pause);
        driver.Click(middle + (25, 20));
        driver.Settle();
    }
}
