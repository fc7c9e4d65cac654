namespace Merovane.Engine;

/// <summary>
/// What happened on the board during one step, as the old values of all that changed, tick by tick.
/// Run backwards it leaves everything exactly as it was before. Canvases are not on it, nor what is marked as free.
/// </summary>
/// <param name="host">Lives as long as the board; the way back is played on it.</param>
public sealed class Film(Component host)
{
    private const int LongestAtOwnPace = 27;
    private const float BlinkTicks = 9;

    private readonly Reel step = new();

    // Of what the learner moved after the step, only where it was before.
    private readonly Reel afterwards = new() { KeepsFirstOnly = true };
    private Reel running = new();

    /// <summary>Notes whatever changes from now on. What still moves ends first: it belongs to what was before.</summary>
    public void Start()
    {
        World.Current.FinishMotions();
        running = step;
        World.Current.Film = this;
    }

    /// <summary>Notes what still moves after the step and what the learner moves then; that goes back in a blink.</summary>
    public void GoOn()
    {
        running = afterwards;
        World.Current.Film = this;
    }

    /// <summary>Nothing is noted any more.</summary>
    public static void Stop()
    {
        World.Current.FinishMotions();
        World.Current.Film = null;
    }

    /// <summary>
    /// Plays everything backwards without the ticks in which nothing changed: what was long twice as fast as it happened,
    /// the rest at its own pace. At any pace between, things would move in jerks.
    /// </summary>
    public void Rewind(Action done)
    {
        // What still moves ends first, too, but nobody sees that: it goes back from where it is.
        afterwards.BeginGlide();
        Stop();
        Animations.InTurn(GlideBack, PlayBack)(done);
    }

    /// <summary>Ends all motions where they are and puts everything back at once. What cannot be put back is told to the world and stays.</summary>
    public void Cut()
    {
        World.Current.Film = null;
        World.Current.CutMotions();
        PutBack(afterwards);
        PutBack(step);
        World.Current.CutMotions();
    }

    internal void Note<TOwner, T>(TOwner owner, Field<TOwner, T> field, T value) where TOwner : class, IFilmed => running.Note(owner, field, value);

    /// <summary>Notes a change that is no field's: how to take it back.</summary>
    internal void Note(Action takeBack) => running.Note(takeBack);

    private static void PutBack(Reel reel)
    {
        while (reel.TickCount > 0)
            World.Current.Guard(() => reel.TakeBack(0));
    }

    private void PlayBack(Action done)
    {
        var count = step.TickCount;
        new Motion(host)
        {
            Target = this,
            Ticks = count > LongestAtOwnPace ? count / 2f : count,
            // A hair more, or rounding would take back now three ticks, now one.
            Change = share => step.TakeBack((int)(count * (1 - share) + 0.01f)),
            Done = done,
        }.Play();
    }

    private void GlideBack(Action done) => new Motion(host)
    {
        Target = this,
        Ticks = afterwards.TickCount > 0 ? BlinkTicks : 0,
        Change = afterwards.GlideBack,
        AtEnd = () => afterwards.TakeBack(0),
        Done = done,
    }.Play();
}
