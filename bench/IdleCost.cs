namespace Merovane.Bench;

/// <summary>How often an idle program draws: never, once it has come to rest.</summary>
internal static class IdleCost
{
    private const int Seconds = 10;

    public static void Measure()
    {
        using var app = new AppDriver();
        Rest(app.World, "home screen");
        GameManager.Instance.Open(TopicTable.Get(AlgorithmKind.HeapSort));
        app.Settle();
        Rest(app.World, "lesson");
    }

    private static void Rest(World world, string where)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)Stage.Width, (int)Stage.Height));
        var frames = 0;
        world.Draw(surface.Canvas, SKMatrix.Identity);
        for (var tick = 0; tick < Seconds * 60; tick++)
        {
            world.Tick();
            if (!world.NeedsDrawing)
                continue;
            world.Draw(surface.Canvas, SKMatrix.Identity);
            frames++;
        }
        Console.WriteLine($"{Seconds} idle seconds, {where}: {frames} frames drawn, ticks {(world.IsMoving ? "needed" : "not needed")}");
    }
}
