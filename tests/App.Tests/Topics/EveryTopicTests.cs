namespace Merovane.App.Tests.Topics;

/// <summary>Plays whatever stands on the home screen, so that a new topic is tested before it has tests of its own.</summary>
public sealed class EveryTopicTests
{
    public static TheoryData<string> Cards =>
        [.. TopicTable.All.Where(static topic => topic is { Build: not null, Card: not null }).Select(static topic => topic.Card!.TitleKey)];

    [Theory]
    [MemberData(nameof(Cards))]
    public void A_topic_bears_patient_and_impatient_learners(string card)
    {
        using var driver = new AppDriver();
        GameManager.Instance.Open(TopicTable.All.Single(topic => topic.Card?.TitleKey == card));
        driver.Settle();
        // Some topics have commands in place of steps.
        if (driver.TryFind("NextButton") is null)
            return;
        Assert.NotEqual(0, ThereAndBack.Play(driver));
        ImpatientClicks.Play(driver);
    }
}
