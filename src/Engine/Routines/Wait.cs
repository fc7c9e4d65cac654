namespace Merovane.Engine;

/// <summary>What a routine waits for before its next step.</summary>
public readonly record struct Wait
{
    /// <summary>The next tick.</summary>
    public static readonly Wait Tick;

    internal int Ticks { get; private init; }

    /// <summary>A time; even none at all takes one tick.</summary>
    public static Wait Seconds(float seconds) => new() { Ticks = (int)MathF.Ceiling(seconds / World.TickTime - 0.001f) };

    /// <summary>A routine for a host that may have to stop it; a stopped one never calls.</summary>
    public static IEnumerator<Wait> AndCall(float seconds, Action done)
    {
        yield return Seconds(seconds);
        done();
    }
}
