namespace Merovane.App.Tests.Topics;

/// <summary>Plays whatever can be opened, so that a new topic is tested before it has tests of its own.</summary>
public sealed class EveryTopicTests
{
    [Theory]
    [MemberData(nameof(AllTopics.Names), MemberType = typeof(AllTopics))]
    public void A_topic_bears_patient_and_impatient_learners(string name)
    {
        using var driver = new AppDriver();
        driver.Open(AllTopics.Get(name));
        // Some topics have commands in place of steps: without Next, or with one that waits until something has been chosen.
        if (driver.World.Root.Find<BaseAlgoActivity>() is null && (driver.TryFind("NextButton") is null || !driver.IsEnabled("NextButton")))
        {
            GameManager.Instance.StopCurrentScene();
            driver.Settle();
            Assert.Null(GameManager.Instance.Front);
            return;
        }
        Assert.NotEqual(0, ThereAndBack.Play(driver));
        ImpatientClicks.Play(driver);
    }

    /// <summary>For some moments a topic is seen before it starts. What belongs to a later moment would flash, and could be pressed or would look so.</summary>
    [Theory]
    [MemberData(nameof(AllTopics.Names), MemberType = typeof(AllTopics))]
    public void No_button_is_there_or_looks_ready_too_early(string name)
    {
        using var driver = new AppDriver();
        var before = driver.World.Root.FindAll<UiButton>();
        GameManager.Instance.Open(AllTopics.Get(name));
        driver.Tick();
        var buttons = driver.World.Root.FindAll<UiButton>().Except(before).Select(static button => (It: button, LookedReady: LooksReady(button))).ToList();
        driver.Settle();
        Assert.All(buttons, static button => Assert.True(button.It.IsActiveInHierarchy && (LooksReady(button.It) || !button.LookedReady), button.It.Name));

        static bool LooksReady(UiButton button) => button.State != ButtonState.Disabled;
    }

    /// <summary>Whoever knows a topic does not wait for its first picture.</summary>
    [Theory]
    [MemberData(nameof(AllTopics.Names), MemberType = typeof(AllTopics))]
    public void Next_answers_from_the_moment_on_in_which_it_can_be_pressed(string name)
    {
        using var driver = new AppDriver();
        GameManager.Instance.Open(AllTopics.Get(name));
        driver.Tick();
        if (driver.World.Root.Find<BaseAlgoActivity>() is null)
            return;
        driver.World.TickUntil(() => driver.IsEnabled("NextButton"));
        driver.PressAndSettle("NextButton");
        Assert.True(driver.IsEnabled("UndoButton"));
    }

    /// <summary>A page is only built when somebody turns to it, for one programming language at a time.</summary>
    [Theory]
    [MemberData(nameof(AllTopics.Names), MemberType = typeof(AllTopics))]
    public void Every_page_of_a_topic_can_be_read(string name)
    {
        using var driver = new AppDriver();
        foreach (var language in Enum.GetValues<ProgrammingLanguage>())
        {
            AppPrefs.SetProgrammingLanguage(language);
            driver.Open(AllTopics.Get(name));
            if (GameController.Instance.HasCode)
            {
                GameController.Instance.OnCheckTheCode();
                Read();
                driver.Escape();
                driver.Settle();
            }
            if (driver.TryFind("Info") is null)
                return;
            driver.Press("Info");
            TurnPages();
            foreach (var tab in driver.World.Root.FindAll<PanelDialogButton>())
            {
                tab.Click();
                TurnPages();
            }
            driver.Escape();
            driver.Settle();
            GameManager.Instance.StopCurrentScene();
            driver.Settle();
        }

        void TurnPages()
        {
            for (Read(); driver.TryFind("Next page") is not null && driver.IsEnabled("Next page"); Read())
                driver.Press("Next page");
        }

        void Read()
        {
            driver.Settle();
            Assert.All(driver.World.Root.FindAll<CopyToClipboard>(), static code =>
                Assert.True(code.Object.Find<Label>()!.Text != "", "An empty box: the page asks for a snippet by a number that its listing does not have"));
        }
    }
}
