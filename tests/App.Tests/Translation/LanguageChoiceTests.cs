namespace Merovane.App.Tests;

public sealed class LanguageChoiceTests : IDisposable
{
    private static readonly string FontFolder = Path.Combine(AppContext.BaseDirectory, "Resources", "Fonts", "OnDemand");

    private readonly TemporaryFolder choices = new();
    private AppDriver? app;

    public void Dispose()
    {
        app?.Dispose();
        choices.Dispose();
    }

    [Fact]
    public void A_choice_changes_the_program_at_once()
    {
        var app = Start();
        Choose("english");
        app.Press("translation_language_german");
        Assert.Null(app.TryFind("translation_language_german"));
        AssertLanguage(TranslationLanguage.German);
        Assert.True(IsShown("Warteschlange"));
    }

    [Fact]
    public void A_font_comes_before_its_language_and_goes_with_it()
    {
        var app = Start();
        Choose("korean");
        var start = app.World.Time;
        AssertLanguage(TranslationLanguage.English);
        WaitFor(TranslationLanguage.Korean);
        Assert.True(app.World.Time - start > 1);
        AssertLanguage(TranslationLanguage.Korean, "NotoSansKR-Regular SDF");

        Choose("japanese");
        app.World.TickUntil(() => IsShown(TextLookup.Get("font_loader_success")));
        AssertLanguage(TranslationLanguage.Korean, "NotoSansKR-Regular SDF", "NotoSansJP-Regular SDF");
        WaitFor(TranslationLanguage.Japanese);
        AssertLanguage(TranslationLanguage.Japanese, "NotoSansJP-Regular SDF");
        Assert.Null(app.TryFind("Font loader"));

        Choose("english");
        AssertLanguage(TranslationLanguage.English);
    }

    [Fact]
    public void A_start_in_a_far_eastern_language_shows_no_dialog()
    {
        StoreLanguage("ChineseSimplified");
        var app = Start();
        app.World.TickUntil(() =>
        {
            Assert.Null(app.TryFind("Font loader"));
            return FarEasternFonts.Any();
        });
        AssertLanguage(TranslationLanguage.ChineseSimplified, "NotoSansSC-Regular SDF");
        // The characters that the small fonts have, too, must not stand out of a text.
        Assert.Equal("NotoSansSC-Regular SDF", app.World.Service<FontLibrary>().Fallbacks.First(static font => font.Has('体')).Name);
    }

    [Fact]
    public void After_a_failed_download_the_learner_can_try_again()
    {
        var answers = new Queue<byte[]>(["HTTP/1.1 503 Busy\r\nContent-Length: 0\r\n\r\n"u8.ToArray(), FontAnswer("NotoSansKR-Regular SDF")]);
        using var server = new WebServer(stream => stream.WriteAsync(answers.Dequeue()).AsTask());
        var app = Start(server.Address);
        Choose("korean");
        app.World.TickUntil(() => IsShown("The font could not be loaded."));
        Assert.True(app.World.Time > 1);
        AssertLanguage(TranslationLanguage.English);

        app.Press("Try again");
        Assert.False(IsShown("The font could not be loaded."));
        WaitFor(TranslationLanguage.Korean);
        Assert.Null(app.TryFind("Font loader"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_cancelled_download_changes_nothing(bool fails)
    {
        using var server = new WebServer(stream => fails ? Task.CompletedTask : new TaskCompletionSource().Task);
        var app = Start(server.Address);
        Choose("japanese");
        app.World.TickUntil(() => server.Requests.Count > 0);
        // Time for the answer to arrive, but not to be told.
        Thread.Sleep(100);
        app.Tick(5);
        app.Escape();
        WaitForTheEndOfALoad();
    }

    [Fact]
    public void Who_cancels_when_the_font_is_there_already_keeps_the_language()
    {
        var app = Start();
        Choose("korean");
        app.World.TickUntil(() => FarEasternFonts.Any());
        app.Press("CancelButton");
        WaitForTheEndOfALoad();
    }

    [Fact]
    public void A_start_with_the_needed_font_has_it_before_the_first_picture()
    {
        StoreLanguage("Japanese");
        using var world = MerovaneApp.Start(new AppOptions { PreferencesFolder = choices.Path, Platform = new RecordingPlatform() });
        Assert.Contains(world.Service<FontLibrary>().Fallbacks, font => font.Name == "NotoSansJP-Regular SDF");
    }

    [Fact]
    public void A_start_without_the_needed_font_goes_on_in_English()
    {
        StoreLanguage("Korean");
        using var server = new WebServer(stream => stream.WriteAsync("HTTP/1.1 404 Not Found\r\nContent-Length: 0\r\n\r\n"u8.ToArray()).AsTask());
        var app = Start(server.Address);
        WaitFor(TranslationLanguage.English);
        Assert.Null(app.TryFind("Font loader"));
        Assert.Equal("English", AppPrefs.GetString("TranslationLanguageKey"));
    }

    /// <summary>Whoever has cancelled is told nothing else any more.</summary>
    private void WaitForTheEndOfALoad()
    {
        for (; app!.TryFind("Font loader") is not null; app.Tick())
            Assert.True(IsShown("Loading was cancelled."));
        AssertLanguage(TranslationLanguage.English);
    }

    private IEnumerable<string> FarEasternFonts =>
        app!.World.Service<FontLibrary>().Fallbacks.Select(font => font.Name).Where(name => name.StartsWith("Noto"));

    private static byte[] FontAnswer(string key)
    {
        var font = File.ReadAllBytes(Path.Combine(FontFolder, key + ".ttf"));
        return [.. WebServer.Head(font.Length), .. font];
    }

    private void StoreLanguage(string name) => new PreferenceStore(choices.Path).Set("TranslationLanguageKey", name);

    private AppDriver Start(string fonts = "") =>
        app = new AppDriver(choices.Path, options => options with { Settings = new AppSettings { Fonts = fonts } });

    private void Choose(string language)
    {
        app!.Press("Options");
        app.Settle();
        app.Press("Language");
        app.Settle();
        app.Press("translation_language_" + language);
    }

    private void WaitFor(TranslationLanguage language)
    {
        app!.World.TickUntil(() => LocalizationManager.Instance.CurrentLanguage == language);
        app.Settle();
    }

    private bool IsShown(string text) => app!.Describe().Any(look => look.Contains($"\"{text}\""));

    private void AssertLanguage(TranslationLanguage language, params string[] fonts)
    {
        Assert.Equal(language, LocalizationManager.Instance.CurrentLanguage);
        Assert.Equal(fonts, FarEasternFonts);
    }
}
