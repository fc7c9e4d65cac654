using Merovane.App;
using SkiaSharp;

namespace Merovane.Driver;

/// <summary>
/// Drives the program as a learner does, without a display: it ticks the clock, presses what is on the stage
/// and reads what stands there. Each driver has a program and preferences of its own.
/// </summary>
public sealed class AppDriver : IDisposable
{
    private const int LongestMotion = 60 * 20;

    /// <param name="preferencesFolder">Without one, choices last as long as the driver. The tests make thousands, and a slow disk takes its time for each.</param>
    /// <param name="adjust">Changes what the program is started with.</param>
    public AppDriver(string? preferencesFolder = null, Func<AppOptions, AppOptions>? adjust = null)
    {
        var options = new AppOptions { PreferencesFolder = preferencesFolder, Platform = Platform };
        World = MerovaneApp.Start(adjust?.Invoke(options) ?? options);
        Settle();
    }

    public World World { get; }

    /// <summary>What the program copied and which links it opened.</summary>
    public RecordingPlatform Platform { get; } = new();

    /// <summary>The sentence in the dock.</summary>
    public string? Message => World.Root.Find<MessagePanel>()?.GetShownText();

    public void Tick(int count = 1)
    {
        for (var i = 0; i < count; i++)
            World.Tick();
    }

    /// <summary>Lets everything come to rest.</summary>
    public void Settle()
    {
        for (var left = LongestMotion; World.IsMoving; left--)
        {
            if (left == 0)
                throw new TimeoutException("Something on the stage never comes to rest");
            // Whatever takes so long may wait for work beside the world, which takes real time.
            if (left < LongestMotion / 2)
                Thread.Sleep(1);
            World.Tick();
        }
    }

    /// <summary>Opens a topic and lets its first picture come to rest.</summary>
    public void Open(Topic topic)
    {
        GameManager.Instance.Open(topic);
        Settle();
    }

    public void Open(AlgorithmKind kind, TreeKind tree = TreeKind.Bst) => Open(TopicTable.Get(kind, tree));

    /// <summary>Chooses a language, as the options menu does.</summary>
    public void Speak(TranslationLanguage language)
    {
        FontAssetManager.Instance.SwitchLanguage(language);
        World.TickUntil(() => LocalizationManager.Instance.CurrentLanguage == language);
    }

    /// <summary>Clicks the middle of the active control with this name; whatever lies over it gets the click instead.</summary>
    public void Press(string name) => Click(MiddleOf(Find(name)));

    /// <summary>Presses controls one after another, and lets everything come to rest after each.</summary>
    public void PressAndSettle(params IEnumerable<string> names)
    {
        foreach (var name in names)
        {
            Press(name);
            Settle();
        }
    }

    /// <summary>Presses a control as often as it lets itself be pressed, each time after all has come to rest.</summary>
    public void PressToTheEnd(string name)
    {
        for (Settle(); IsEnabled(name); Settle())
            Press(name);
    }

    /// <summary>Clicks a text that is seen, the caption of a button for example.</summary>
    public void ClickText(string text) =>
        Click(World.Seen<Label>().First(label => label.Text == text).StageBounds.Middle);

    /// <summary>Where an object is clicked.</summary>
    public static Vector2 MiddleOf(SceneObject at) => at.IsInterface
        ? (at.WorldPosition.X + at.Size.X / 2, at.WorldPosition.Y + at.Size.Y / 2)
        : Stage.ToStage(at.WorldPosition);

    public bool IsEnabled(string button) => Find(button).Get<UiButton>()!.IsEnabled();

    public void Click(Vector2 point)
    {
        World.Pointer.Press(point);
        World.Pointer.Release(point);
    }

    public void Escape() => World.BackKey.Release();

    /// <summary>Closes what is open, one thing after the other, until the home screen is back.</summary>
    public void GoHome()
    {
        while (GameManager.Instance.Front is not null)
        {
            Escape();
            Settle();
            // Some scenes ask first whether to leave them.
            if (TryFind("OkButton") is not null)
                Press("OkButton");
            Settle();
        }
    }

    /// <summary>The first active object with this name.</summary>
    public SceneObject Find(string name) => TryFind(name) ?? throw new KeyNotFoundException($"Nothing named \"{name}\" is on the stage");

    public SceneObject? TryFind(string name) => FindBelow(World.Root, name);

    /// <summary>What a learner sees, in words: every look with its place, its size, its transparency and what it shows.</summary>
    public IReadOnlyList<string> Describe()
    {
        var paths = new Dictionary<SceneObject, string>();
        return World.SeenLooks().Select(seen => $"{Path(seen.Look.Object)}: {Place(seen.Look)} alpha {Hundredths(seen.Alpha)} {seen.Look.Describe()}").ToList();

        string Path(SceneObject at) => paths.TryGetValue(at, out var path) ? path
            : paths[at] = at.Parent is null ? at.Name : $"{Path(at.Parent)}/{at.Name}";
    }

    /// <summary>Saves the stage as a PNG, at its own size or enlarged.</summary>
    public void Save(string file, float scale = 1)
    {
        using var bitmap = new SKBitmap((int)(Stage.Width * scale), (int)(Stage.Height * scale));
        using var canvas = new SKCanvas(bitmap);
        World.Draw(canvas, SKMatrix.CreateScale(scale, scale));
        using var stream = File.Create(file);
        bitmap.Encode(stream, SKEncodedImageFormat.Png, 100);
    }

    public void Dispose() => World.Dispose();

    private static SceneObject? FindBelow(SceneObject at, string name) =>
        !at.IsActiveInHierarchy ? null
        : at.Name == name ? at
        : at.Children.Select(child => FindBelow(child, name)).FirstOrDefault(static found => found is not null);

    private static string Place(Renderer look)
    {
        var (place, scale) = (look.WorldPosition, look.Scale);
        return $"({Hundredths(place.X)} {Hundredths(place.Y)} {Hundredths(place.Z)}) × ({Hundredths(scale.X)} {Hundredths(scale.Y)}) "
            + $"{Hundredths(look.Rotation)}° {Hundredths(look.Size.X)}×{Hundredths(look.Size.Y)}";
    }

    // Many pictures are compared, and whole numbers are written much faster than others.
    private static int Hundredths(float value) => (int)MathF.Round(value * 100);
}
