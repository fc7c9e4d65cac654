namespace Merovane.App.Tests.Topics;

/// <summary>Plays whatever can be opened, so that a new topic is tested before it has tests of its own.</summary>
public sealed class EveryTopicTests
{
    [Theory]
    [MemberData(nameof(BuiltTopics.Names), MemberType = typeof(BuiltTopics))]
    public void A_topic_bears_patient_and_impatient_learners(string name)
    {
        using var driver = new AppDriver();
        BuiltTopics.Open(name);
        driver.Settle();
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
}
