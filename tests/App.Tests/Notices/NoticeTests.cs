namespace Merovane.App.Tests;

public sealed class NoticeTests : IDisposable
{
    private readonly AppDriver driver = new();

    private static string Version => GameManager.ApplicationVersion;

    public void Dispose() => driver.Dispose();

    [Fact]
    public void One_notice_waits_at_a_time_and_none_comes_twice()
    {
        var news = new Dictionary<string, string>
        {
            ["Android_b"] = $"{Version}|other|Second",
            ["Android_a"] = $" {Version} | WelcomeKey | Hello <b>you</b> | more",
        };
        Arrive(news);
        Arrive(news);
        Assert.Equal("Hello <b>you</b>", RemoteNotices.GetPendingNotice());
        driver.PressAndSettle("Message");
        driver.Escape();
        driver.Settle();
        Assert.Null(driver.TryFind("Message"));

        Arrive(news);
        Assert.Equal("Second", RemoteNotices.GetPendingNotice());
        driver.Press("Message");
        Arrive(news);
        Assert.False(RemoteNotices.HasPendingNotice());
    }

    [Theory]
    [InlineData("{0}|Only two parts")]
    [InlineData("0.1|x|For another version")]
    [InlineData("{0}|ProgrammingLanguageKey|Cobol")]
    [InlineData("{0}|BubbleSort|1")]
    [InlineData("{0}||Without a key")]
    [InlineData("{0}|WithoutText| ")]
    public void What_makes_no_sense_is_skipped_and_the_rest_works(string notice)
    {
        Arrive(new()
        {
            ["Android_1"] = string.Format(notice, Version),
            ["web_site"] = "file:///etc/passwd",
            ["toc_email_android"] = "mailto:help@example.org",
        });
        Assert.False(RemoteNotices.HasPendingNotice());
        Assert.Equal("", RemoteConfigsManager.Instance.GetWebSite());
        Assert.Equal("mailto:help@example.org", RemoteConfigsManager.Instance.GetEmail());
        Assert.Equal(ProgrammingLanguage.Java, AppPrefs.GetProgrammingLanguage());
    }

    [Fact]
    public void A_broken_entry_of_an_answer_costs_only_itself()
    {
        // Some editors put a mark before the first character.
        var texts = RemoteConfigsManager.ReadTexts([.. "\uFEFF"u8, .. """{ "a": "\ud800", "\udc00": "b", "c": 1, "d": null, "e": { }, "web_site": "https://example.org" }"""u8]);
        Assert.Equal("https://example.org", Assert.Single(texts).Value);
    }

    [Fact]
    public void An_unsupported_version_says_so_and_ends_when_that_is_closed()
    {
        Arrive(new()
        {
            ["Android_a"] = $"{Version}|welcome|Hello",
            ["Android_Unsupported_1"] = $"{Version}|x|Please update",
        });
        driver.Settle();
        Assert.True(RemoteNotices.HasPendingNotice());
        driver.Escape();
        // A notice that comes while the other one fades must not save the program.
        AppMessage.Instance.ShowInfo("Hello");
        driver.Settle();
        Assert.True(driver.World.IsClosed);
    }

    private static void Arrive(Dictionary<string, string> configuration) => RemoteConfigsManager.Instance.ApplyRemoteConfig(configuration);
}
