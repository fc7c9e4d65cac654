using System.Diagnostics;

namespace Merovane.Bench;

/// <summary>Starts this program again, on the processor alone as on the weakest machine.</summary>
internal static class Start
{
    /// <summary>Shows what it tells.</summary>
    public static void AndShow(string what, int scale = 1)
    {
        using var process = Again(what, scale);
        while (process.StandardOutput.ReadLine() is { } line)
            Console.WriteLine(line);
        process.WaitForExit();
        if (process.ExitCode != 0)
            Console.WriteLine("needs a display");
    }

    public static Process Again(string what, int scale = 1) => Process.Start(new ProcessStartInfo(Environment.ProcessPath!, what)
    {
        RedirectStandardOutput = true,
        RedirectStandardError = true,
        Environment = { ["MEROVANE_OPENGL"] = "0", ["SDL_VIDEO_X11_SCALING_FACTOR"] = $"{scale}" },
    })!;
}
