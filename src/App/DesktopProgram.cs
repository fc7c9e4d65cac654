namespace Merovane.App;

/// <summary>The program as a learner starts it: in a window of its own.</summary>
public static class DesktopProgram
{
    /// <summary>Runs until the learner leaves.</summary>
    /// <param name="pictureShown">Called with the running world each time a new picture of it can be seen.</param>
    public static void Run(AppOptions options, Action<World>? pictureShown = null)
    {
        using var world = MerovaneApp.Start(options with { Failed = static failure => AppLog.Error($"{failure}") });
        AppWindow.Run(world, new WindowOptions("Merovane")
        {
            // Windows takes it from the program's file, which has every size. This one picture would be shrunk there, and jagged.
            Icon = OperatingSystem.IsWindows() ? null : () => world.Service<PictureLibrary>().Draw("Images/Program"),
            PictureShown = () => pictureShown?.Invoke(world),
        });
    }
}
