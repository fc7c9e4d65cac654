using SkiaSharp;

namespace Merovane.App;

/// <summary>The program as a learner starts it: in a window of its own.</summary>
public static class DesktopProgram
{
    /// <summary>Runs until the learner leaves.</summary>
    /// <param name="pictureShown">Called with the running world each time a new picture of it can be seen.</param>
    public static void Run(AppOptions options, Action<World>? pictureShown = null)
    {
        var starting = Task.Factory.StartNew(() => Start(options), TaskCreationOptions.LongRunning);
        AppWindow.Run(() => Show(starting.GetAwaiter().GetResult()), new WindowOptions("Merovane")
        {
            Icon = static () => World.Current.Service<PictureLibrary>().Draw("Images/Program"),
            PictureShown = pictureShown is null ? null : () => pictureShown(World.Current),
        });
        World.Current.Dispose();
    }

    /// <summary>
    /// The system takes longer to open a window than the program to start. So the home screen is noted down once out of sight,
    /// and its texts and icons are at hand when the first picture is due.
    /// </summary>
    private static World Start(AppOptions options)
    {
        var world = MerovaneApp.Start(options with { Failed = static failure => AppLog.Error($"{failure}") });
        world.Tick();
        using var notes = new SKPictureRecorder();
        world.Redraw(notes.BeginRecording(SKRect.Create(Stage.Width, Stage.Height)), SKMatrix.Identity, isKept: false);
        return world;
    }

    private static WorldClient Show(World world)
    {
        world.MoveToThisThread();
        return new(world);
    }
}
