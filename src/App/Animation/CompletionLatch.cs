namespace Merovane.App;

/// <summary>Joins animations that run together: the last part to finish runs the completion of all.</summary>
public sealed class CompletionLatch(CompletionCounter counter)
{
    private int attempts;

    public CompletionLatch(int count) : this(new CompletionCounter(count)) { }

    /// <summary>Counts one finished part. A part too many is never swallowed: it runs the completion again.</summary>
    public void CountDown(Action? done)
    {
        if (done is null)
            return;
        if (counter.Count < 0)
            throw new InvalidOperationException($"Count must be >= 0. Now it is {counter.Count}.");
        if (counter.Count == 0)
        {
            AppLog.Warning("CallersCount is zero");
            done();
            return;
        }
        if (counter.Count == 1)
            AppLog.Warning("Only one callersCount. You don't need CountDownLatch for this case. Check it out.");
        if (++attempts == counter.Count)
            done();
        // The completion may have counted on this very latch.
        if (attempts <= counter.Count)
            return;
        done();
        AppLog.Error($"!!! CountDownLatch: attempt > callersCount: {attempts} > {counter.Count}");
    }
}
