using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Merovane.Engine;

/// <summary>The window as the system knows it, and the way of drawing into it.</summary>
internal sealed unsafe class SystemWindow : IDisposable
{
    // Leaves room on the screen for the title bar.
    private const float ShareOfScreen = 0.94f;
    private const float SmallestShare = 0.4f;

    private readonly WindowOptions options;
    private SDL_Window* window;
    private IPainter? painter;
    private bool hasShown;
    private bool isHand;
    private SDL_Cursor* hand;

    public SystemWindow(WindowOptions options)
    {
        this.options = options;
        painter = Open(options.TriesOpenGl);
    }

    public bool IsVisible => !hasShown || (SDL_GetWindowFlags(window) &
        (SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_OCCLUDED)) == 0;

    /// <summary>The stage's point at a place in the window, which the system may measure in coarser units than pixels.</summary>
    public Vector2 ToStage(float x, float y)
    {
        int width, height;
        SDL_GetWindowSize(window, &width, &height);
        return new StageFit(width, height).ToStage((x, y));
    }

    /// <summary>Brings the world's picture to the screen; false when it has to be drawn once more.</summary>
    /// <param name="isStale">What the screen shows is lost, all of it has to be drawn.</param>
    public bool Show(World world, bool isStale)
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        if (painter!.Begin(width, height) is { } canvas)
        {
            var state = canvas.Save();
            var parts = world.Redraw(canvas, new StageFit(width, height).Matrix, isKept: painter.KeepsPicture && !isStale);
            canvas.RestoreToCount(state);
            options.PictureDrawn?.Invoke();
            if (!hasShown)
                SDL_ShowWindow(window);
            if (painter.Show(parts))
            {
                options.PictureShown?.Invoke();
                if (!hasShown && options.Icon is { } icon)
                    SetIcon(icon());
                hasShown = true;
                return true;
            }
        }
        Reopen();
        return false;
    }

    /// <summary>
    /// Makes a window smaller that has no room on its screen, as when it comes from a fine one to a projector. Only Windows tells of
    /// the other screen no sooner than the learner lets go; elsewhere the window would shrink under the hand.
    /// </summary>
    public void FitScreen()
    {
        const SDL_WindowFlags arranged = SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_MAXIMIZED | SDL_WindowFlags.SDL_WINDOW_FULLSCREEN;
        SDL_Rect free;
        if (!OperatingSystem.IsWindows() || (SDL_GetWindowFlags(window) & arranged) != 0 || !SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(window), &free))
            return;

        int width, height, titleBar;
        SDL_GetWindowSize(window, &width, &height);
        SDL_GetWindowBordersSize(window, &titleBar, null, null, null);
        if (width <= free.w && height + titleBar <= free.h)
            return;
        var share = Math.Min((float)free.w / width, (float)free.h / height) * ShareOfScreen;
        SDL_SetWindowMinimumSize(window, (int)(width * share * SmallestShare), (int)(height * share * SmallestShare));
        SDL_SetWindowSize(window, (int)(width * share), (int)(height * share));
        Centre(free);
    }

    /// <summary>A hand says that a click does something here.</summary>
    public void SetCursor(bool wantsHand)
    {
        if (wantsHand == isHand)
            return;
        isHand = wantsHand;
        if (hand == null)
            hand = SDL_CreateSystemCursor(SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER);
        SDL_SetCursor(isHand ? hand : SDL_GetDefaultCursor());
    }

    public void Dispose()
    {
        painter?.Dispose();
        painter = null;
        SDL_DestroyWindow(window);
        window = null;
    }

    /// <summary>
    /// Opens another window in the place of this one: the graphics driver has restarted.
    /// A way that has not shown a single picture is not worth another try.
    /// </summary>
    private void Reopen()
    {
        int x, y, width, height;
        SDL_GetWindowPosition(window, &x, &y);
        SDL_GetWindowSize(window, &width, &height);
        var isMaximized = SDL_GetWindowFlags(window).HasFlag(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED);
        Dispose();
        painter = Open(usesOpenGl: hasShown);
        hasShown = false;
        SDL_SetWindowSize(window, width, height);
        SDL_SetWindowPosition(window, x, y);
        if (isMaximized)
            SDL_MaximizeWindow(window);
    }

    private IPainter Open(bool usesOpenGl)
    {
        if (usesOpenGl)
        {
            OpenGlPainter.Prepare();
            if (Create(SDL_WindowFlags.SDL_WINDOW_OPENGL) && OpenGlPainter.TryCreate(window, acceptsEmulation: options.UsesOpenGl == true) is { } openGl)
                return openGl;
            SDL_DestroyWindow(window);
        }
        if (options.TriesOpenGl)
            StandardError.Write("No graphics card can draw here, so the processor does.");
        return Create(0) ? new ProcessorPainter(window) : throw new NoDisplayException();
    }

    /// <summary>The window stays hidden until its first picture is there: no flash of an empty one.</summary>
    private bool Create(SDL_WindowFlags flags)
    {
        var display = SDL_GetPrimaryDisplay();
        SDL_Rect free;
        var scale = Math.Max(SDL_GetDisplayContentScale(display), 1);
        if (SDL_GetDisplayUsableBounds(display, &free))
            scale = Math.Min(scale, new StageFit(free.w, free.h).Scale * ShareOfScreen);

        window = SDL_CreateWindow(options.Title, Scaled(Stage.Width), Scaled(Stage.Height), flags |
            SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        SDL_SetWindowMinimumSize(window, Scaled(Stage.Width * SmallestShare), Scaled(Stage.Height * SmallestShare));
        if (OperatingSystem.IsWindows())
            Centre(free);
        return window != null;

        int Scaled(float length) => (int)MathF.Round(length * scale);
    }

    /// <summary>With its title bar, which SDL leaves out: on a small Windows screen a third of it lay above the edge.</summary>
    private void Centre(in SDL_Rect free)
    {
        int width, height, titleBar;
        SDL_GetWindowSize(window, &width, &height);
        SDL_GetWindowBordersSize(window, &titleBar, null, null, null);
        SDL_SetWindowPosition(window, free.x + (free.w - width) / 2, free.y + (free.h - height + titleBar) / 2);
    }

    private void SetIcon(SKBitmap icon)
    {
        using var pixels = icon.Copy(SKColorType.Bgra8888);
        var surface = SDL_CreateSurfaceFrom(pixels.Width, pixels.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(window, surface);
        SDL_DestroySurface(surface);
    }
}
