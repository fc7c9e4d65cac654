namespace Merovane.Engine;

/// <summary>Something that plays and then calls back, at once or later; a value that others are built from.</summary>
public delegate void Animation(Action done);

/// <summary>The ways to build one animation from others.</summary>
public static class Animations
{
    /// <summary>Plays nothing.</summary>
    public static readonly Animation Nothing = done => done();

    /// <summary>A change without a motion.</summary>
    public static Animation AtOnce(Action change) => done =>
    {
        change();
        done();
    };

    /// <summary>Plays an animation for whose end nobody waits.</summary>
    public static void Play(this Animation animation) => animation(static () => { });

    /// <summary>Starts all parts in their order and is done when the last one is.</summary>
    public static Animation Together(params Animation[] parts) => done =>
    {
        var left = parts.Length;
        if (left == 0)
            done();
        foreach (var part in parts)
            part(Once(() =>
            {
                if (--left == 0)
                    done();
            }));
    };

    public static Animation Together(IEnumerable<Animation> parts) => Together(parts.ToArray());

    /// <summary>Plays the parts one after another.</summary>
    public static Animation InTurn(params IEnumerable<Animation> parts) => parts.Aggregate(Nothing, Then);

    public static Animation Then(this Animation first, Animation next) => done => first(Once(() => next(done)));

    public static Animation Then(this Animation first, Action change) => first.Then(AtOnce(change));

    /// <summary>Plays after a pause, or at once when there is none or nobody sees the host.</summary>
    public static Animation After(this Animation animation, Component host, float seconds) => done => new Motion(host)
    {
        Ticks = seconds / World.TickTime,
        Change = static _ => { },
        Done = () => animation(done),
    }.Play();

    // A part that reports twice must not end the others early.
    private static Action Once(Action action)
    {
        var isDone = false;
        return () =>
        {
            if (isDone)
                return;
            isDone = true;
            action();
        };
    }
}
