namespace Merovane.Engine;

/// <summary>
/// Whose turn it is to change a value. The newest taker has it; the one before changes nothing more
/// and is told at once, so that nobody waits for an end that cannot come.
/// </summary>
public sealed class Turn
{
    private Action? replaced;

    /// <summary>Counts the takers; a run that took turn N has it while this is still N.</summary>
    public int Number { get; private set; }

    /// <summary>Takes the turn; <paramref name="whenReplaced"/> runs if somebody takes it before it is ended.</summary>
    public int Take(Action? whenReplaced)
    {
        var before = replaced;
        replaced = whenReplaced;
        var number = ++Number;
        before?.Invoke();
        return number;
    }

    /// <summary>Gives the turn back after a full run; the taker reports its own end.</summary>
    public void End(int number)
    {
        if (number == Number)
            replaced = null;
    }
}
