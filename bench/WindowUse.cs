using System.Diagnostics;

namespace Merovane.Bench;

/// <summary>The program in its window, in the hands of a learner who never hesitates.</summary>
internal sealed class WindowUse(AppDriver app) : Component
{
    private const int RestSeconds = 5;
    private const int WarmUp = 120;
    private const int Ticks = 900;
    private const int Topics = 20;

    private readonly Learner learner = new(app);
    private long drawnAt;
    private long shownAt;

    /// <summary>Does all of this in a window that closes at the end.</summary>
    public static void Run(Func<WindowUse, IEnumerable<Wait>> use)
    {
        using var app = new AppDriver();
        var window = new WindowUse(app);
        app.World.Root.Add(window);
        window.Rest(() => window.StartRoutine(window.UseToTheEnd(use)));
        AppWindow.Run(app.World, new WindowOptions("Merovane")
        {
            PictureDrawn = () => window.drawnAt = Stopwatch.GetTimestamp(),
            PictureShown = () => window.shownAt = Stopwatch.GetTimestamp(),
        });
    }

    public IEnumerable<Wait> UseEverything()
    {
        foreach (var wait in Watch("Home screen scrolled", learner.Scroll))
            yield return wait;
        foreach (var (what, topic, prepare, act) in learner.Tasks)
        {
            GameManager.Instance.Open(topic);
            yield return Wait.Seconds(2);
            prepare();
            yield return Wait.Seconds(2);
            foreach (var wait in Watch(what, act))
                yield return wait;
            foreach (var wait in GoHome())
                yield return wait;
        }
    }

    /// <summary>Opens many topics, plays the beginning of each, and tells what memory the whole process then has.</summary>
    public IEnumerable<Wait> VisitTopics()
    {
        foreach (var topic in TopicTable.All.Take(Topics))
        {
            GameManager.Instance.Open(topic);
            yield return Wait.Seconds(1);
            for (var tick = 0; tick < 60; tick++)
            {
                learner.PlayStep(tick);
                yield return Wait.Tick;
            }
            foreach (var wait in GoHome())
                yield return wait;
        }
        Console.WriteLine($"Memory of the process after {Topics} topics: {Environment.WorkingSet / 1e6:F0} MB");
    }

    private IEnumerator<Wait> UseToTheEnd(Func<WindowUse, IEnumerable<Wait>> use)
    {
        foreach (var wait in use(this))
            yield return wait;
        app.World.Quit();
    }

    private IEnumerable<Wait> GoHome()
    {
        while (GameManager.Instance.Front is not null)
        {
            app.Escape();
            yield return Wait.Seconds(1);
            // Some scenes ask first whether to leave them.
            if (app.TryFind("OkButton") is not null)
                app.Press("OkButton");
        }
    }

    /// <summary>The home screen lies there and nobody touches it.</summary>
    private void Rest(Action next) => app.World.InBackground(static () =>
    {
        Thread.Sleep(1000);
        var used = Environment.CpuUsage.TotalTime;
        Thread.Sleep(RestSeconds * 1000);
        return Environment.CpuUsage.TotalTime - used;
    }, used =>
    {
        Console.WriteLine($"At rest for {RestSeconds} seconds: {used.TotalMilliseconds:F1} ms in all");
        next();
    });

    /// <summary>Tells how long pictures take, from what brings them until they are drawn and until the system shows them, and what all of it costs.</summary>
    private IEnumerable<Wait> Watch(string what, Action<int> act)
    {
        var (drawn, shown, used) = (new List<double>(Ticks), new List<double>(Ticks), TimeSpan.Zero);
        for (var tick = 0; tick < WarmUp + Ticks; tick++)
        {
            if (tick == WarmUp)
                used = Environment.CpuUsage.TotalTime;
            var start = Stopwatch.GetTimestamp();
            act(tick);
            yield return Wait.Tick;
            if (tick < WarmUp || shownAt < start)
                continue;
            drawn.Add(Stopwatch.GetElapsedTime(start, drawnAt).TotalMilliseconds);
            shown.Add(Stopwatch.GetElapsedTime(start, shownAt).TotalMilliseconds);
        }
        used = Environment.CpuUsage.TotalTime - used;
        drawn.Sort();
        shown.Sort();
        var (half, nearlyAll) = (drawn.Count / 2, drawn.Count * 99 / 100);
        Console.WriteLine($"{what}: drawn in {drawn[half]:F1} ms, 99 of 100 in {drawn[nearlyAll]:F1}; shown after {shown[half]:F1}, 99 of 100 after {shown[nearlyAll]:F1}; {100 * used.TotalSeconds / (Ticks * World.TickTime):F1} % of a core");
    }
}
