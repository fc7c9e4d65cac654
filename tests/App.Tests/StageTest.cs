namespace Merovane.App.Tests;

/// <summary>A test with a world of its own, a clock in its hand and a log of what called back.</summary>
public abstract class StageTest : IDisposable
{
    protected static string FontFolder { get; } = Path.Combine(AppContext.BaseDirectory, "Resources", "Fonts");

    protected World World { get; } = new();

    protected List<string> Log { get; } = [];

    public virtual void Dispose() => World.Dispose();

    protected T Add<T>(T component) where T : Component
    {
        World.Root.Add(component);
        return component;
    }

    protected void Ticks(int count)
    {
        for (var i = 0; i < count; i++)
            World.Tick();
    }

    /// <summary>Plays an animation to its end.</summary>
    protected void Play(Animation animation)
    {
        var isDone = false;
        animation(() => isDone = true);
        for (var left = 600; !isDone && left > 0; left--)
            World.Tick();
        Assert.True(isDone);
    }

    protected Action Note(string text) => () => Log.Add(text);
}
