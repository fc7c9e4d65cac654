namespace Merovane.Engine;

// Work beside the ticks, and what becomes of a failure anywhere.
public sealed partial class World
{
    /// <summary>Raised for every failure that no caller could catch.</summary>
    public event Action<Exception>? Failed;

    /// <summary>A failure ends the tick it happened in, as tests want it; a program in a window goes on.</summary>
    public bool RaisesFailures { get; set; } = true;

    /// <summary>Does work on another thread and hands the result over between two ticks; who cannot wait so long takes it from the task.</summary>
    public Task<T> InBackground<T>(Func<T> work, Action<T> done)
    {
        var task = Task.Run(work);
        task.ContinueWith(ended => mainThread.Post(_ => done(ended.GetAwaiter().GetResult()), null));
        return task;
    }

    /// <summary>Waits for a time that is measured in ticks; the awaiting code goes on between two of them.</summary>
    public async Task Delay(float seconds, CancellationToken cancellation = default)
    {
        for (var due = TickCount + Wait.Seconds(seconds).Ticks; TickCount < due;)
        {
            await Task.Yield();
            cancellation.ThrowIfCancellationRequested();
        }
    }

    /// <summary>Tells about the failure of work that nobody awaits.</summary>
    public void Watch(Task work) => work.ContinueWith(
        failed => mainThread.Post(_ => failed.GetAwaiter().GetResult(), null), TaskContinuationOptions.OnlyOnFaulted);

    /// <summary>Does work whose motions all end within it, as if nobody watched.</summary>
    internal void WithoutMotion(Action work)
    {
        var isWithin = SkipsMotions;
        SkipsMotions = true;
        try
        {
            work();
        }
        finally
        {
            SkipsMotions = isWithin;
        }
    }

    /// <summary>Tells everybody about a failure that has no caller to go to.</summary>
    public void Report(Exception failure)
    {
        Failed?.Invoke(failure);
        if (RaisesFailures)
            throw new InvalidOperationException(failure.Message, failure);
    }

    internal void Guard(Action work)
    {
        try
        {
            work();
        }
        catch (Exception failure)
        {
            Report(failure);
        }
    }
}
