using SkiaSharp;

namespace Merovane.Engine;

/// <summary>How the window introduces itself, and how it draws.</summary>
public sealed record WindowOptions(string Title)
{
    /// <summary>Asked for once the first picture is shown, so that it never delays it.</summary>
    public Func<SKBitmap>? Icon { get; init; }

    /// <summary>
    /// True draws through OpenGL, also where the processor emulates it, false on the processor alone; otherwise a graphics card decides.
    /// MEROVANE_OPENGL in the environment, 1 or 0, says it for tests.
    /// </summary>
    public bool? UsesOpenGl { get; init; } = Environment.GetEnvironmentVariable("MEROVANE_OPENGL") switch
    {
        "0" => false,
        "1" => true,
        _ => null,
    };

    /// <summary>Called each time a new picture is ready and goes to the system.</summary>
    public Action? PictureDrawn { get; init; }

    /// <summary>Called each time a new picture can be seen.</summary>
    public Action? PictureShown { get; init; }

    internal bool TriesOpenGl => UsesOpenGl ?? HasGraphicsCard;

    // Without a card Linux emulates OpenGL: the first picture comes later, and each costs the processor three times the work.
    private static bool HasGraphicsCard => !OperatingSystem.IsLinux()
        || File.Exists("/dev/dri/renderD128") || File.Exists("/dev/nvidiactl") || File.Exists("/dev/dxg");
}
