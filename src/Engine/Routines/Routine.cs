namespace Merovane.Engine;

/// <summary>One run of an iterator, a step a tick.</summary>
public sealed class Routine
{
    private readonly IEnumerator<Wait> steps;

    internal Routine(Component? host, IEnumerator<Wait> steps)
    {
        Host = host;
        this.steps = steps;
    }

    public bool IsRunning { get; private set; } = true;

    internal Component? Host { get; }

    internal int DueTick { get; private set; }

    /// <summary>Ends the routine where it is; a step that is running still finishes.</summary>
    public void Stop() => IsRunning = false;

    internal void Step(int tick)
    {
        try
        {
            if (!steps.MoveNext())
                IsRunning = false;
            DueTick = tick + Math.Max(1, steps.Current.Ticks);
        }
        catch
        {
            IsRunning = false;
            throw;
        }
    }
}
