using System.Diagnostics;

namespace Merovane.Bench;

/// <summary>The time from the start of a process to its first picture, beside that of an empty window of the same libraries.</summary>
internal static class FirstPicture
{
    private const int Runs = 7;

    public static void Measure()
    {
        if (Start("empty-window") is not { } empty || Start("program-window") is not { } program)
        {
            Console.WriteLine("First picture: needs a display");
            return;
        }
        Console.WriteLine($"First picture: {program:F0} ms, empty window {empty:F0} ms, {program / empty:F2} times as long");
    }

    public static void OpenEmptyWindow()
    {
        using var world = new World();
        AppWindow.Run(() => new WorldClient(world), new WindowOptions("Merovane") { FirstFrameShown = () => End(world) });
    }

    public static void OpenProgram() => DesktopProgram.Run(new AppOptions { Platform = new SdlPlatform() }, End);

    private static void End(World world)
    {
        Console.WriteLine((DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds);
        world.Quit();
    }

    /// <summary>The median of several starts; none without a display.</summary>
    private static double? Start(string what)
    {
        var times = new double[Runs];
        for (var i = 0; i < Runs; i++)
        {
            using var process = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, what) { RedirectStandardOutput = true, RedirectStandardError = true })!;
            var line = process.StandardOutput.ReadLine();
            process.WaitForExit();
            if (process.ExitCode != 0 || line is null)
                return null;
            times[i] = double.Parse(line);
        }
        Array.Sort(times);
        return times[Runs / 2];
    }
}
