using System.Collections.Concurrent;

namespace Merovane.App.Tests.Topics;

/// <summary>Plays a lesson with many inputs, a few programs at a time. Each has a thread of its own, for the programs need those of the pool.</summary>
internal static class SideBySide
{
    public static void Play<T>(IEnumerable<T> inputs, Action<T> play)
    {
        var waiting = new ConcurrentQueue<T>(inputs);
        Task.WaitAll(Enumerable.Range(0, 4).Select(_ => Task.Factory.StartNew(() =>
        {
            while (waiting.TryDequeue(out var input))
                play(input);
        }, TaskCreationOptions.LongRunning)).ToArray());
    }
}
