using SkiaSharp;

namespace Merovane.App;

/// <summary>The program as a learner starts it: in a window of its own.</summary>
public static class DesktopProgram
{
    /// <summary>Runs until the learner leaves.</summary>
    /// <param name="firstFrameShown">Called with the running world once its first picture can be seen.</param>
    public static void Run(AppOptions options, Action<World>? firstFrameShown = null)
    {
        // Four things get ready side by side. The longest goes first: Skia looks through all fonts of the system before it draws.
        _ = Task.Run(static () => SKFontManager.Default);
        _ = Task.Run(() => PrepareDrawing(options));
        var starting = Task.Factory.StartNew(() => MerovaneApp.Start(options), TaskCreationOptions.LongRunning);
        AppWindow.Run(() => Show(starting.GetAwaiter().GetResult()), new WindowOptions("Merovane")
        {
            Icon = static () => World.Current.Service<PictureLibrary>().Draw("Images/Program"),
            FirstFrameShown = firstFrameShown is null ? null : () => firstFrameShown(World.Current),
        });
        World.Current.Dispose();
    }

    private static WorldClient Show(World world)
    {
        world.MoveToThisThread();
        world.RaisesFailures = false;
        world.Failed += static failure => Console.Error.WriteLine(failure);
        return new(world);
    }

    /// <summary>
    /// Draws one piece of each kind that the first picture has, out of sight, so that the code for it is loaded
    /// and compiled when the first picture is due.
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
                new Label { Text = "Merovane", Style = TextRoles.HomeTitle },
                new Label { Text = "Merovane", Style = TextRoles.CardTitle, Size = (200, 78) },
                new Shape { Size = (64, 64), Radius = 18, Shadow = Shadows.Lip },
                new Picture { Size = (40, 40), Source = "Icons/options", Tint = Palette.Ink },
            ],
        });
        using var surface = SKSurface.Create(new SKImageInfo(64, 64));
        world.Draw(surface.Canvas, SKMatrix.Identity);
    }
}
