using System.Diagnostics;

namespace Merovane.Bench;

/// <summary>Ticks a world and draws it as a window would, on the processor alone, and tells what that takes.</summary>
internal sealed class FrameTimes(int scale) : IDisposable
{
    private readonly SKSurface surface = SKSurface.Create(
        new SKImageInfo((int)Stage.Width * scale, (int)Stage.Height * scale, SKColorType.Bgra8888, SKAlphaType.Premul));

    private readonly List<double> times = new(10_000);
    private long allocated;

    /// <summary>One tick, and a picture if it changed something.</summary>
    public void Run(World world)
    {
        var (start, before) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
        world.Tick();
        if (!world.NeedsDrawing)
            return;
        world.Redraw(surface.Canvas, SKMatrix.CreateScale(scale, scale), isKept: true);
        allocated += GC.GetAllocatedBytesForCurrentThread() - before;
        times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
    }

    /// <summary>Forgets what was measured while the code was still warming up.</summary>
    public void Clear()
    {
        times.Clear();
        allocated = 0;
    }

    public void Report(string what)
    {
        times.Sort();
        Console.WriteLine($"{what}, {Stage.Width * scale} × {Stage.Height * scale}: median {times[times.Count / 2]:F2} ms, 99th percentile {times[times.Count * 99 / 100]:F2} ms, {allocated / times.Count} bytes a tick");
        Clear();
    }

    public void Dispose() => surface.Dispose();
}
