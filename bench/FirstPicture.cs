using System.Diagnostics;

namespace Merovane.Bench;

/// <summary>The time from the start of a process to its first picture, beside that of a window of the same libraries with nothing but a text.</summary>
internal static class FirstPicture
{
    private const int Runs = 15;

    public static void Measure()
    {
        var (program, empty) = (new List<double>(), new List<double>());
        // On a display that has just lost its last window the next one has to wait. A learner's always has some.
        using var neighbour = Start.Again("neighbour");
        neighbour.StandardOutput.ReadLine();
        // In turn, so that both meet the same moods of the machine.
        for (var i = 0; i < Runs; i++)
        {
            if (Time("empty-window") is not { } emptyTime || Time("program-window") is not { } programTime)
            {
                Console.WriteLine("First picture: needs a display");
                return;
            }
            empty.Add(emptyTime);
            program.Add(programTime);
        }
        neighbour.Kill();
        Console.WriteLine($"First picture: {Median(program):F0} ms, empty window with a text {Median(empty):F0} ms");
    }

    /// <param name="end">Called when it can be seen.</param>
    public static void OpenEmptyWindow(Action<World> end)
    {
        using var world = new World();
        var options = new AppOptions { Platform = new SdlPlatform() };
        world.Provide(MerovaneApp.OpenFonts(options));
        world.Root.Add(new Label { Text = "Merovane", Style = TextRoles.HomeTitle });
        AppWindow.Run(world, new WindowOptions("Merovane") { PictureShown = () => end(world) });
    }

    public static void OpenProgram() => DesktopProgram.Run(new AppOptions { Platform = new SdlPlatform() }, End);

    public static void End(World world)
    {
        Tell(world);
        world.Quit();
    }

    public static void Tell(World world) => Console.WriteLine("shown");

    private static double? Time(string what)
    {
        var start = Stopwatch.GetTimestamp();
        using var process = Start.Again(what);
        var line = process.StandardOutput.ReadLine();
        var time = Stopwatch.GetElapsedTime(start);
        process.WaitForExit();
        return line is null ? null : time.TotalMilliseconds;
    }

    private static double Median(List<double> times) => times.Order().ElementAt(times.Count / 2);
}
