using System.Diagnostics;

namespace Merovane.Bench;

/// <summary>How long the learner waits for what is shown for the first time.</summary>
internal sealed class WaitingTimes : IDisposable
{
    private readonly AppDriver app = new();
    private readonly SKSurface surface = SKSurface.Create(new SKImageInfo((int)Stage.Width, (int)Stage.Height));

    public static void Measure()
    {
        using var times = new WaitingTimes();
        times.Draw();
        foreach (var topic in TopicTable.All)
            times.OpenTopic(topic);
        times.ChangeColors();
        times.ChangeLanguage();
        times.LayOutPage();
    }

    public void Dispose()
    {
        surface.Dispose();
        app.Dispose();
    }

    private static void Tell(string what, long since) =>
        Console.WriteLine($"{what}: {Stopwatch.GetElapsedTime(since).TotalMilliseconds:F1} ms");

    private void Draw() => app.World.Draw(surface.Canvas, SKMatrix.Identity);

    /// <summary>The time of the clock, or that of the work where a tick takes longer than it may.</summary>
    private void OpenTopic(Topic topic)
    {
        var (ready, longest) = (0.0, 0.0);
        GameManager.Instance.Open(topic);
        // Some topics offer no Next until something has been chosen.
        while (app.World.IsMoving && (app.TryFind("NextButton") is null || !app.IsEnabled("NextButton")))
        {
            var start = Stopwatch.GetTimestamp();
            app.Tick();
            Draw();
            var work = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            longest = Math.Max(longest, work);
            ready += Math.Max(work, 1000 * World.TickTime);
        }
        Console.WriteLine($"{topic.Kind} ready after {ready:F0} ms, longest tick {longest:F1} ms");
        app.Settle();
        GameManager.Instance.StopCurrentScene();
        app.Settle();
    }

    private void ChangeColors()
    {
        GameManager.Instance.Open(TopicTable.Get(AlgorithmKind.HeapSort));
        app.Settle();
        GameController.Instance.OnCheckTheCode();
        app.Settle();
        Draw();
        var start = Stopwatch.GetTimestamp();
        AppPrefs.SetSyntaxTheme(SyntaxTheme.Obsidian);
        app.World.Root.Find<CheckTheCodeContent>()!.Adjust();
        Draw();
        Tell("Code in other colours", start);
        app.Escape();
        app.Settle();
        app.Escape();
        app.Settle();
    }

    private void ChangeLanguage()
    {
        var start = Stopwatch.GetTimestamp();
        LocalizationManager.Instance.SetLanguage(TranslationLanguage.German);
        Draw();
        Tell("Home screen in another language", start);
        app.Settle();
    }

    private void LayOutPage()
    {
        var words = TextLookup.Get("terms_of_service").Split(' ');
        var page = string.Join(' ', Enumerable.Range(0, 300).Select(index => words[index % words.Length]));
        var start = Stopwatch.GetTimestamp();
        app.World.Service<FontLibrary>().Layout(page, TextRoles.CodePageText, 1100);
        Tell("Page of 300 words laid out", start);
    }
}
