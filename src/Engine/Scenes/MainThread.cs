using System.Collections.Concurrent;

namespace Merovane.Engine;

/// <summary>Brings the continuations of awaited work back to the world's own thread, between two ticks.</summary>
internal sealed class MainThread : SynchronizationContext, IDisposable
{
    private readonly ConcurrentQueue<(SendOrPostCallback Work, object? State)> queue = [];
    private readonly SynchronizationContext? before = Current;
    private readonly World world;

    public MainThread(World world)
    {
        this.world = world;
        TakeThread();
    }

    public event Action? Woken;

    public bool HasWork => !queue.IsEmpty;

    /// <summary>Takes care of what is awaited on this thread from now on, whoever did so before; a test runner puts itself in between.</summary>
    public void TakeThread() => SetSynchronizationContext(this);

    public override void Post(SendOrPostCallback d, object? state)
    {
        queue.Enqueue((d, state));
        Woken?.Invoke();
    }

    public void RunWork()
    {
        for (var count = queue.Count; count > 0 && queue.TryDequeue(out var item); count--)
            Run(item.Work, item.State);
    }

    // On its own, because the closure would cost every tick something, with and without work.
    private void Run(SendOrPostCallback work, object? state) => world.Guard(() => work(state));

    public void Dispose()
    {
        if (Current == this)
            SetSynchronizationContext(before);
    }
}
