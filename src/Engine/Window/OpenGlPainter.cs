using System.Diagnostics;
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Merovane.Engine;

/// <summary>Draws through the graphics card.</summary>
internal sealed unsafe class OpenGlPainter : IPainter
{
    private const uint Rgba8 = 0x8058;
    private const uint Renderer = 0x1F01;
    private const uint Version = 0x1F02;

    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* openGl;
    private readonly GRContext context;
    private readonly int samples;
    private readonly int stencilBits;
    private readonly Stopwatch awake = Stopwatch.StartNew();
    private DateTime start = DateTime.UtcNow;
    private GRBackendRenderTarget? target;
    private SKSurface? surface;

    private OpenGlPainter(SDL_Window* window, SDL_GLContextState* openGl, GRContext context)
    {
        this.window = window;
        this.openGl = openGl;
        this.context = context;
        samples = Granted(SDL_GLAttr.SDL_GL_MULTISAMPLESAMPLES);
        stencilBits = Granted(SDL_GLAttr.SDL_GL_STENCIL_SIZE);
    }

    /// <summary>Never: two pictures take turns on the screen.</summary>
    public bool KeepsPicture => false;

    /// <summary>Says what windows that are opened from now on must offer.</summary>
    public static void Prepare()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        // Unasked, a Mac gives version 2.1, for which Skia writes shaders that do not compile.
        if (OperatingSystem.IsMacOS())
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
    }

    /// <summary>Null when the system has no OpenGL that can draw here.</summary>
    public static OpenGlPainter? TryCreate(SDL_Window* window, bool acceptsEmulation)
    {
        var openGl = SDL_GL_CreateContext(window);
        if (openGl == null)
            return null;

        using var functions = acceptsEmulation || !(IsEmulated() || IsTooOld()) ? GRGlInterface.CreateOpenGl(Find) : null;
        var context = functions is null ? null : GRContext.CreateGl(functions);
        if (context is null)
        {
            SDL_GL_DestroyContext(openGl);
            return null;
        }
        SDL_GL_SetSwapInterval(1);
        return new(window, openGl, context);
    }

    public SKCanvas? Begin(int width, int height)
    {
        if (context.IsAbandoned || !SDL_GL_MakeCurrent(window, openGl))
            return null;

        RenewAfterSleep();
        if (target?.Width != width || target.Height != height)
        {
            surface?.Dispose();
            target?.Dispose();
            target = new(width, height, samples, stencilBits, new GRGlFramebufferInfo(0, Rgba8));
            surface = SKSurface.Create(context, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        }
        return surface?.Canvas;
    }

    public bool Show(ReadOnlySpan<SKRectI> parts)
    {
        context.Flush();
        return !context.IsAbandoned && SDL_GL_SwapWindow(window);
    }

    public void Dispose()
    {
        surface?.Dispose();
        target?.Dispose();
        context.Dispose();
        SDL_GL_DestroyContext(openGl);
    }

    /// <summary>While the computer sleeps, NVIDIA's driver for Linux may lose all letters and shadows that it holds, and shows noise in their place.</summary>
    private void RenewAfterSleep()
    {
        // Only the clock on the wall goes on meanwhile.
        var newStart = DateTime.UtcNow - awake.Elapsed;
        if (newStart - start > TimeSpan.FromSeconds(1))
            context.PurgeResources();
        start = newStart;
    }

    // Under GLX the look-up answers any name, and Skia then crashes calling the EGL functions that it believes to have found.
    private static nint Find(string name) => name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name);

    // A virtual machine or a remote desktop has a card's device, too, but no card that draws. On Windows "Basic Render" stands in for it.
    // SVGA3D asks the card outside of VMware or VirtualBox, and parts of what Skia draws get lost on the way.
    private static bool IsEmulated() => Ask(Renderer) is { } renderer
        && (renderer.Contains("llvmpipe") || renderer.Contains("softpipe") || renderer.Contains("Basic Render") || renderer.Contains("SVGA3D"));

    // Before OpenGL 3.0 Skia's shaders for curved shapes do not compile: the window would open, vanish and open again.
    // On Windows the drivers of Intel's chips of 2011 end with 3.1, and Skia crashes in them with its first picture.
    private static bool IsTooOld() => string.CompareOrdinal(Ask(Version), OperatingSystem.IsWindows() ? "3.2" : "3.0") < 0;

    private static string? Ask(uint name)
    {
        var getString = (delegate* unmanaged<uint, nint>)SDL_GL_GetProcAddress("glGetString");
        return getString == null ? null : Marshal.PtrToStringUTF8(getString(name));
    }

    private static int Granted(SDL_GLAttr attribute)
    {
        int value;
        return SDL_GL_GetAttribute(attribute, &value) ? value : 0;
    }
}
