namespace Merovane.Engine;

/// <summary>Turns passing time into ticks of 1/60 second, whatever the rhythm of the display.</summary>
internal sealed class TickClock
{
    public static readonly TimeSpan Tick = TimeSpan.FromSeconds(1) / 60;

    private const int MostAtOnce = 5;
    private TimeSpan due;

    /// <summary>How long it takes until the next tick is due.</summary>
    public TimeSpan TimeLeft(TimeSpan now) => due > now ? due - now : TimeSpan.Zero;

    /// <summary>The ticks to run now. What a slow frame owes beyond five is dropped.</summary>
    public int Advance(TimeSpan now)
    {
        if (now < due)
            return 0;

        // Rounding leaves half a tick of play, so a display of 60 pictures a second that comes a little early or late
        // still shows one tick in each, never none and then two.
        var count = Math.Max(1, (int)Math.Round((now - due) / Tick));
        due = count > MostAtOnce ? now + Tick : due + count * Tick;
        return Math.Min(count, MostAtOnce);
    }

    /// <summary>Forgets the time spent at rest: one tick is due, and no sooner than the usual step after the last.</summary>
    public void Resume(TimeSpan now)
    {
        if (due < now)
            due = now;
    }
}
