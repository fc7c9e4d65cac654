using System.Diagnostics;

namespace Merovane.Bench;

/// <summary>What a tick costs while 60 labelled boxes move, drawn on the processor alone.</summary>
internal static class DrawingCost
{
    private const int Boxes = 60;
    private const int WarmUp = 240;
    private const int Ticks = 1200;

    public static void Measure(int scale)
    {
        using var world = MerovaneApp.Start(new AppOptions { Platform = new SdlPlatform() });
        world.Tick();
        foreach (var permanent in world.Root.Children)
            permanent.IsActive = false;
        for (var i = 0; i < Boxes; i++)
            world.Root.Add(new MovingBox(i));

        var info = new SKImageInfo((int)Stage.Width * scale, (int)Stage.Height * scale, SKColorType.Bgra8888, SKAlphaType.Premul);
        using var surface = SKSurface.Create(info);
        var view = SKMatrix.CreateScale(scale, scale);
        var times = new double[Ticks];
        long allocated = 0;
        for (var i = -WarmUp; i < Ticks; i++)
        {
            if (i == 0)
                allocated = GC.GetAllocatedBytesForCurrentThread();
            var start = Stopwatch.GetTimestamp();
            world.Tick();
            world.Draw(surface.Canvas, view);
            if (i >= 0)
                times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        Array.Sort(times);
        Console.WriteLine($"{info.Width} × {info.Height}, {Boxes} moving boxes: median {times[Ticks / 2]:F2} ms, 99th percentile {times[Ticks * 99 / 100]:F2} ms, {allocated / Ticks} bytes a tick");
    }

    /// <summary>A card with a number that swings over the board.</summary>
    private sealed class MovingBox : Component, ITicked
    {
        private readonly int number;

        public MovingBox(int number)
        {
            this.number = number;
            Size = (100, 100);
            Object.Attach(new Shape { Color = Palette.Paper, Radius = 14, Shadow = Shadows.Lip });
            Object.Add(new Label { Text = $"{number}", Style = TextRoles.CellValue });
        }

        public void OnTick()
        {
            var time = World.Current.Time + number;
            Position = (8 * MathF.Sin(time * 0.7f + number), 4 * MathF.Cos(time * 0.9f));
        }
    }
}
