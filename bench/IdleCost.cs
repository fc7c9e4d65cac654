namespace Merovane.Bench;

/// <summary>How often an idle program draws in ten seconds: never, once it has come to rest.</summary>
internal static class IdleCost
{
    public static void Measure()
    {
        using var world = MerovaneApp.Start(new AppOptions { Platform = new SdlPlatform() });
        using var surface = SKSurface.Create(new SKImageInfo((int)Stage.Width, (int)Stage.Height));
        Run(seconds: 5);
        Console.WriteLine($"Ten idle seconds: {Run(seconds: 10)} frames drawn, ticks {(world.IsMoving ? "needed" : "not needed")}");

        int Run(int seconds)
        {
            var frames = 0;
            for (var tick = 0; tick < seconds * 60; tick++)
            {
                world.Tick();
                if (!world.NeedsDrawing)
                    continue;
                world.Draw(surface.Canvas, SKMatrix.Identity);
                frames++;
            }
            return frames;
        }
    }
}
