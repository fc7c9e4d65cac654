using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Merovane.Engine;

/// <summary>Draws on the processor, straight into the pixels that the system shows.</summary>
internal sealed unsafe class ProcessorPainter : IPainter
{
    private readonly SDL_Window* window;
    private (nint Pixels, int Width, int Height) drawn;
    private SKSurface? surface;

    public ProcessorPainter(SDL_Window* window)
    {
        this.window = window;
        // These two take plain pixels; the rest only take textures, for which a graphics driver must be loaded after all.
        if (SDL_GetCurrentVideoDriver() is "x11" or "windows")
            SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
    }

    public bool KeepsPicture { get; private set; }

    public SKCanvas Begin(int width, int height)
    {
        var current = SDL_GetWindowSurface(window);
        if (current == null)
            throw new NoDisplayException();

        // After a change of size the system hands out new pixels, perhaps at the old address.
        var fresh = (current->pixels, current->w, current->h);
        KeepsPicture = surface is not null && fresh == drawn;
        if (surface is null || fresh != drawn)
        {
            surface?.Dispose();
            drawn = fresh;
            surface = SKSurface.Create(new SKImageInfo(current->w, current->h, ColorType(current->format), SKAlphaType.Opaque), current->pixels, current->pitch);
        }
        return surface.Canvas;
    }

    public bool Show(ReadOnlySpan<SKRectI> parts)
    {
        // All at once: each call waits for the system.
        var changed = stackalloc SDL_Rect[parts.Length];
        for (var i = 0; i < parts.Length; i++)
            changed[i] = new SDL_Rect { x = parts[i].Left, y = parts[i].Top, w = parts[i].Width, h = parts[i].Height };
        SDL_UpdateWindowSurfaceRects(window, changed, parts.Length);
        // Wayland takes the picture as a texture, and the first of another size still lands in a buffer of the old one.
        if (!KeepsPicture && SDL_GetCurrentVideoDriver() == "wayland")
            SDL_UpdateWindowSurfaceRects(window, changed, parts.Length);
        return true;
    }

    public void Dispose() => surface?.Dispose();

    private static SKColorType ColorType(SDL_PixelFormat format) => format switch
    {
        SDL_PixelFormat.SDL_PIXELFORMAT_XBGR8888 or SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888 => SKColorType.Rgba8888,
        SDL_PixelFormat.SDL_PIXELFORMAT_XRGB2101010 or SDL_PixelFormat.SDL_PIXELFORMAT_ARGB2101010 => SKColorType.Bgra1010102,
        SDL_PixelFormat.SDL_PIXELFORMAT_RGB565 => SKColorType.Rgb565,
        _ => SKColorType.Bgra8888,
    };
}
