using SkiaSharp;

namespace Merovane.App;

/// <summary>The program as a learner starts it: in a window of its own.</summary>
public static class DesktopProgram
{
    /// <summary>Runs until the learner leaves.</summary>
    /// <param name="firstFrameShown">Called with the running world once its first picture can be seen.</param>
    public static void Run(AppOptions options, Action<World>? firstFrameShown = null)
    {
        _ = Task.Run(() => PrepareDrawing(options));
        using var world = MerovaneApp.Start(options);
        world.RaisesFailures = false;
        world.Failed += static failure => Console.Error.WriteLine(failure);
        AppWindow.Run(new WorldClient(world), new WindowOptions("Merovane")
        {
            FirstFrameShown = firstFrameShown is null ? null : () => firstFrameShown(world),
        });
    }

    /// <summary>
    /// Draws one piece of each kind that the first picture has, out of sight. Fonts are found and code is compiled
    /// on this thread while the program starts on the other, which saves a third of the time to the first picture.
    /// </summary>
    private static void PrepareDrawing(AppOptions options)
    {
        using var world = new World();
        world.Provide(MerovaneApp.OpenFonts(options));
        world.Provide(MerovaneApp.OpenPictures(options));
        world.Root.Add(new Canvas
        {
            Children =
            [
                new Shape { Size = (64, 64), Radius = 18, Shadow = Shadows.Lip },
                new Picture { Size = (40, 40), Source = "Icons/options", Tint = Palette.Ink },
                new Label { Text = "Merovane", Style = TextRoles.HomeTitle },
                new Label { Text = "Merovane", Style = TextRoles.CardTitle, Size = (200, 78) },
            ],
        });
        using var surface = SKSurface.Create(new SKImageInfo(64, 64));
        world.Draw(surface.Canvas, SKMatrix.Identity);
    }
}
