namespace Merovane.App.Tests;

public sealed class ReviewTests : IDisposable
{
    private const long Hour = 60 * 60 * 1000;

    private readonly AppDriver driver = new(adjust: static options => options with
    {
        Topics = TopicTable.All.Select(static topic => topic with { Build = static () => new SceneObject() }),
        Settings = new() { ReviewPage = "https://example.org/review" },
    });

    public void Dispose() => driver.Dispose();

    [Theory]
    [InlineData(1, null, false)]
    [InlineData(2, null, true)]
    [InlineData(2, "abc", true)]
    [InlineData(2, "47", false)]
    [InlineData(2, "49", true)]
    public void A_review_is_asked_for_after_two_topics_and_not_again_for_two_days(int topics, string? lastHoursAgo, bool isAsked)
    {
        if (lastHoursAgo is not null)
            AppPrefs.SetString("LastRequestReviewTimestamp", int.TryParse(lastHoursAgo, out var hours) ? $"{AppUtils.GetUnixTimeMillis() - hours * Hour}" : lastHoursAgo);
        for (var i = 0; i < topics; i++)
        {
            GameManager.Instance.Open(TopicTable.All[i]);
            driver.Settle();
            ReviewRequester.MarkCurrentAlgorithmCompleted();
            ReviewRequester.MarkCurrentAlgorithmCompleted();
            Assert.Empty(driver.Platform.OpenedLinks);
            GameController.Instance.OnBackClicked();
            driver.Settle();
        }
        Assert.Empty(driver.Platform.OpenedLinks);
        Assert.Equal(isAsked, driver.TryFind("Review") is not null);
        if (isAsked)
            driver.Press("OkButton");
        Assert.Equal(isAsked ? 1 : 0, driver.Platform.OpenedLinks.Count);
        Assert.False(ReviewRequester.ShouldRequestReview());
    }
}
