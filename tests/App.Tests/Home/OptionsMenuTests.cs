namespace Merovane.App.Tests;

public sealed class OptionsMenuTests
{
    [Fact]
    public void News_are_marked_until_the_menu_has_been_opened_once()
    {
        using var preferences = new TemporaryFolder();
        using (var driver = new AppDriver(preferences.Path))
            Assert.NotNull(driver.TryFind(nameof(AlertDot)));
        using (var driver = new AppDriver(preferences.Path))
        {
            driver.PressAndSettle("Options");
            driver.PressAndSettle("Close options");
            Assert.Null(driver.TryFind(nameof(AlertDot)));
        }
        using (var driver = new AppDriver(preferences.Path))
            Assert.Null(driver.TryFind(nameof(AlertDot)));
    }

    [Fact]
    public void News_pulse_four_times_when_the_menu_opens_first()
    {
        using var driver = new AppDriver();
        driver.Press("Options");
        var pulse = driver.Find("options_whats_new").Find<ButtonColorChanger>()!;
        var peaks = 0;
        for (driver.Tick(); driver.World.IsMoving; driver.Tick())
            peaks += pulse.Alpha == 1 ? 1 : 0;
        Assert.Equal((4, 0f), (peaks, pulse.Alpha));
        driver.PressAndSettle("Close options");
        driver.PressAndSettle("Options");
        Assert.Null(driver.TryFind(nameof(ButtonColorChanger)));
    }

    /// <summary>The menu goes when its last entry is there. Until then more can be clicked.</summary>
    [Fact]
    public void The_first_choice_counts_and_only_once()
    {
        using var driver = new AppDriver(adjust: static options => options with { Settings = new() { CodeRepository = "https://example.org/code-" } });
        driver.Press("Options");
        driver.Tick(20);
        driver.Press("options_source_code");
        driver.Press("Close options");
        driver.Settle();
        Assert.Single(driver.Platform.OpenedLinks);
        driver.PressAndSettle("Options", "Close options");
        Assert.Single(driver.Platform.OpenedLinks);
    }

    [Fact]
    public void What_has_no_address_is_not_offered()
    {
        using var driver = new AppDriver(adjust: static options => options with { Settings = new() });
        driver.PressAndSettle("Options");
        Assert.NotNull(driver.TryFind("options_terms"));
        Assert.Null(driver.TryFind("options_share"));
        Assert.Null(driver.TryFind("options_source_code"));
    }

    [Fact]
    public void Sharing_copies_the_link_and_the_source_code_opens_in_the_browser()
    {
        using var driver = new AppDriver(adjust: static options => options with
        {
            Settings = new() { WebSite = "https://example.org", CodeRepository = "https://example.org/code-" },
        });
        driver.PressAndSettle("Options");
        driver.PressAndSettle("options_share");
        Assert.Equal("https://example.org", driver.Platform.CopiedText);
        Assert.Contains(driver.World.Seen<Label>(), static label => label.Text.StartsWith("The link is copied."));

        driver.PressAndSettle("Close message");
        // Pasted into a terminal, a second line would be a command.
        RemoteConfigsManager.Instance.ApplyRemoteConfig(new Dictionary<string, string> { ["web_site"] = "https://example.org/new\nreboot\n" });
        driver.PressAndSettle("Options", "options_share");
        Assert.Equal("https://example.org/new%0Areboot", driver.Platform.CopiedText);

        driver.PressAndSettle("Close message");
        AppPrefs.SetProgrammingLanguage(ProgrammingLanguage.Python);
        driver.PressAndSettle("Options");
        driver.PressAndSettle("options_source_code");
        Assert.Equal([new Uri("https://example.org/code-Python")], driver.Platform.OpenedLinks);
    }

    [Theory]
    [InlineData("options_about", "mailto:help@example.org")]
    [InlineData("options_terms", "help@example.org")]
    public void A_document_leads_to_the_makers_of_the_program(string document, string mail)
    {
        using var driver = new AppDriver(adjust: options => options with { Settings = new() { SupportMail = mail } });
        driver.PressAndSettle("Options");
        driver.PressAndSettle(document);
        Assert.NotNull(driver.TryFind(document));
        Assert.Null(driver.TryFind("Web site"));
        driver.Press("Contact");
        Assert.Equal([new Uri("mailto:help@example.org")], driver.Platform.OpenedLinks);
    }

    [Fact]
    public void The_screen_stays_dark_from_the_menu_until_the_last_dialog_has_gone()
    {
        using var driver = new AppDriver();
        driver.PressAndSettle("Options");
        driver.Press("options_whats_new");
        Watch();
        driver.PressAndSettle("Close dialog");
        driver.PressAndSettle("Options");
        driver.Press("Language");
        Watch();
        driver.Press("translation_language_korean");
        Watch();

        void Watch()
        {
            for (var i = 0; i < 30; i++, driver.Tick())
                Assert.InRange(LightLeft(), 0, 0.5f);
        }

        float LightLeft() => driver.World.SeenLooks().Where(static seen => seen.Look is PageGround)
            .Aggregate(1f, static (light, seen) => light * (1 - seen.Alpha * seen.Look.Color.A));
    }
}
