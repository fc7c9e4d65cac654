using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Merovane.Engine;

/// <summary>The connection to the learner's display and input devices, open until it is disposed.</summary>
internal sealed unsafe class VideoSystem : IDisposable
{
    public VideoSystem(string title)
    {
        SDL_SetLogOutputFunction(&DropLogLine, 0);
        SDL_SetAppMetadata(title, null, title);
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1"u8);
        // A click on a control counts even when it also brings the window to the front.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);
        // Since macOS 14 the window would open behind the terminal that it was started from.
        SDL_SetHint(SDL_HINT_MAC_BACKGROUND_APP, "0"u8);
        // Or a page stops dead on a Mac as soon as the finger leaves the trackpad. In all other programs it rolls out.
        SDL_SetHint(SDL_HINT_MAC_SCROLL_MOMENTUM, "1"u8);
        // With XInput 2 some window managers make two clicks of a very short one.
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2"u8, "0"u8);
        // Or KDE turns off the shadows, transparency and effects of the whole desktop for as long as the window is open.
        SDL_SetHint(SDL_HINT_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR, "0"u8);
        // SDL would try Wayland in vain, which complains on standard error, and at last take over a bare console.
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is null)
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11"u8);

        if (!Start())
            throw new NoDisplayException();
        if (OperatingSystem.IsLinux())
            SurviveDisplayErrors();
    }

    public void Dispose() => SDL_Quit();

    /// <summary>
    /// Without the learner's input method: the program takes no text, yet X11 would crash it once that method has ended or starts anew.
    /// The browser that opens a link needs it again.
    /// </summary>
    private static bool Start()
    {
        var inputMethod = Environment.GetEnvironmentVariable("XMODIFIERS");
        SDL_setenv_unsafe("XMODIFIERS", "@im=none", 1);
        var isStarted = SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO);
        SDL_setenv_unsafe("XMODIFIERS", inputMethod ?? "", 1);
        return isStarted;
    }

    /// <summary>By itself X11 ends a program whose display refuses something, OpenGL without a driver for example.</summary>
    private static void SurviveDisplayErrors()
    {
        if (NativeLibrary.TryLoad("libX11.so.6", out var x11) && NativeLibrary.TryGetExport(x11, "XSetErrorHandler", out var set))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<nint, nint, int>, nint>)set)(&DropError);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int DropError(nint display, nint error) => 0;

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void DropLogLine(nint userdata, int category, SDL_LogPriority priority, byte* message)
    {
    }
}
