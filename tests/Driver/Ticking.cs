using System.Diagnostics;

namespace Merovane.Driver;

/// <summary>Ticks a world whose tests cannot count the ticks.</summary>
public static class Ticking
{
    /// <summary>Ticks until something has come true that depends on work beside the world, the reading of files for example.</summary>
    public static void TickUntil(this World world, Func<bool> condition)
    {
        var watch = Stopwatch.StartNew();
        while (!condition())
        {
            if (watch.Elapsed > TimeSpan.FromSeconds(20))
                throw new TimeoutException("What the test waits for has not come true");
            world.Tick();
            Thread.Sleep(1);
        }
    }

    /// <summary>Ticks until awaited work has ended, and gives its result or raises its failure.</summary>
    public static T Await<T>(this World world, Task<T> work)
    {
        world.TickUntil(() => work.IsCompleted);
        return work.GetAwaiter().GetResult();
    }
}
