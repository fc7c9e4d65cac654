using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Merovane.Engine;

/// <summary>The program's window: shows its world, keeps its time and tells it what the learner does.</summary>
public sealed unsafe class AppWindow
{
    private readonly World world;
    private readonly SystemWindow window;
    private readonly PointerInput pointer;
    private readonly TickClock clock = new();
    private readonly Stopwatch time = Stopwatch.StartNew();
    private bool isStale = true;

    private AppWindow(World world, SystemWindow window)
    {
        this.world = world;
        this.window = window;
        pointer = new PointerInput(world, OperatingSystem.IsMacOS());
    }

    private bool IsMoving => world.IsMoving || world.IsRestless;

    private bool MustDraw => (isStale || world.NeedsDrawing) && window.IsVisible;

    /// <summary>Shows the world until it is closed. Raises <see cref="NoDisplayException"/> where no window can be opened.</summary>
    public static void Run(World world, WindowOptions options)
    {
        using var video = new VideoSystem(options.Title);
        using var window = new SystemWindow(options);
        new AppWindow(world, window).Run();
    }

    private void Run()
    {
        var self = GCHandle.Alloc(this);
        SDL_AddEventWatch(&WatchResizing, GCHandle.ToIntPtr(self));
        world.Woken += Wake;
        try
        {
            while (!world.IsClosed)
            {
                if (!IsMoving && !MustDraw)
                    Rest();
                SDL_Event happened;
                while (SDL_WaitEventTimeout(&happened, (int)Math.Ceiling(clock.TimeLeft(time.Elapsed).TotalMilliseconds)))
                    Handle(happened);
                Advance();
            }
        }
        finally
        {
            world.Woken -= Wake;
            SDL_RemoveEventWatch(&WatchResizing, GCHandle.ToIntPtr(self));
            self.Free();
        }
    }

    private void Rest()
    {
        // Only motion needs a precise clock: for that Windows wakes the processor a thousand times a second, and a laptop's battery is empty sooner.
        SDL_SetHint(SDL_HINT_TIMER_RESOLUTION, "0"u8);
        SDL_WaitEvent(null);
        SDL_SetHint(SDL_HINT_TIMER_RESOLUTION, "1"u8);
        clock.Resume(time.Elapsed);
    }

    private void Advance()
    {
        pointer.TellMove();
        for (var ticks = clock.Advance(time.Elapsed); ticks > 0 && !world.IsClosed; ticks--)
            world.Tick();
        if (world.IsClosed)
            return;
        if (MustDraw)
            isStale = !window.Show(world, isStale);
        // Not before: the system takes longer for it than most pictures do.
        window.SetCursor(world.Pointer.IsOverClickable);
    }

    private void Handle(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                pointer.Move(window.ToStage(happened.motion.x, happened.motion.y));
                break;
            // On a Mac SDL hears clicks beside the window, too. They belong to no window, yet name the last place within this one.
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when happened.button.button == SDL_BUTTON_LEFT && happened.button.windowID != 0:
                pointer.Press(window.ToStage(happened.button.x, happened.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happened.button.button == SDL_BUTTON_LEFT:
                pointer.Release(window.ToStage(happened.button.x, happened.button.y));
                // A finger that was lifted hovers over nothing.
                if (happened.button.which == SDL_TOUCH_MOUSEID)
                    pointer.Leave();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                pointer.Turn(window.ToStage(happened.wheel.mouse_x, happened.wheel.mouse_y), (happened.wheel.x, happened.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_ENTER:
                pointer.Enter();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE:
                pointer.Leave();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                pointer.Lose();
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP when happened.key.key == SDL_Keycode.SDLK_ESCAPE:
                world.Guard(world.BackKey.Release);
                break;
            // With the focus comes another frame, which Wayland arranges only with the next picture: until then GNOME's shadow lies over
            // the whole window and takes every click.
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED or SDL_EventType.SDL_EVENT_WINDOW_EXPOSED or SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                isStale = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_CHANGED or SDL_EventType.SDL_EVENT_WINDOW_RESTORED
                or SDL_EventType.SDL_EVENT_DISPLAY_USABLE_BOUNDS_CHANGED:
                window.FitScreen();
                break;
            case SDL_EventType.SDL_EVENT_QUIT:
                world.Quit();
                break;
        }
    }

    private static void Wake()
    {
        var wake = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_USER };
        SDL_PushEvent(&wake);
    }

    // Some systems hold the loop for as long as the learner drags the window's edge, and only this watch is still called.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool WatchResizing(nint self, SDL_Event* happened)
    {
        if (happened->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && happened->window.data1 != 0 &&
            GCHandle.FromIntPtr(self).Target is AppWindow window)
        {
            window.isStale = true;
            if (!window.IsMoving)
                window.clock.Resume(window.time.Elapsed);
            window.Advance();
        }
        return true;
    }
}
