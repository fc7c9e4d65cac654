using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Merovane.Engine;

/// <summary>The program's window: shows its client, keeps its time and tells it what the learner does.</summary>
public sealed unsafe class AppWindow
{
    // What a lesson leaves behind in about a second.
    private const int MuchGarbage = 500_000;

    private readonly IWindowClient client;
    private readonly WindowOptions options;
    private readonly SystemWindow window;
    private readonly PointerInput pointer;
    private readonly TickClock clock = new();
    private readonly Stopwatch time = Stopwatch.StartNew();
    private bool isStale = true;
    private bool hasShown;
    private long collected;

    private AppWindow(IWindowClient client, WindowOptions options, SystemWindow window)
    {
        this.client = client;
        this.options = options;
        this.window = window;
        pointer = new PointerInput(client);
    }

    private bool MustDraw => (isStale || client.NeedsDrawing) && window.IsVisible;

    /// <summary>Shows the client until it is closed. Raises <see cref="NoDisplayException"/> where no window can be opened.</summary>
    /// <param name="getClient">Asked for once the window is there, so that both can get ready side by side.</param>
    public static void Run(Func<IWindowClient> getClient, WindowOptions options)
    {
        SystemMemory.KeepLittle();
        using var video = new VideoSystem(options.Title);
        using var window = new SystemWindow(options.Title, options.UsesOpenGl);
        new AppWindow(getClient(), options, window).Run();
    }

    private void Run()
    {
        var self = GCHandle.Alloc(this);
        SDL_AddEventWatch(&WatchResizing, GCHandle.ToIntPtr(self));
        client.Woken += Wake;
        try
        {
            while (!client.IsClosed)
            {
                if (!client.IsMoving && !MustDraw)
                {
                    SDL_WaitEvent(null);
                    clock.Resume(time.Elapsed);
                }
                SDL_Event happened;
                while (SDL_WaitEventTimeout(&happened, (int)Math.Ceiling(clock.TimeLeft(time.Elapsed).TotalMilliseconds)))
                    Handle(happened);
                Advance();
            }
        }
        finally
        {
            client.Woken -= Wake;
            SDL_RemoveEventWatch(&WatchResizing, GCHandle.ToIntPtr(self));
            self.Free();
        }
    }

    private void Advance()
    {
        pointer.TellMove();
        for (var ticks = clock.Advance(time.Elapsed); ticks > 0 && !client.IsClosed; ticks--)
            client.Tick();
        if (client.IsClosed)
            return;
        if (MustDraw)
            Show();
        // Not before: the system takes longer for it than most pictures do.
        window.SetCursor(client.Cursor);
    }

    private void Show()
    {
        isStale = !window.Show(client, isStale, options.PictureDrawn);
        if (isStale)
            return;
        options.PictureShown?.Invoke();
        CollectGarbage();
        if (hasShown)
            return;
        hasShown = true;
        if (options.Icon is { } icon)
            window.SetIcon(icon());
    }

    /// <summary>Now the program waits for the next tick anyway. Left to itself the runtime collects in the middle of a picture.</summary>
    private void CollectGarbage()
    {
        var made = GC.GetAllocatedBytesForCurrentThread();
        if (made - collected < MuchGarbage)
            return;
        GC.Collect(0);
        collected = made;
    }

    private void Handle(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                pointer.Move(window.ToStage(happened.motion.x, happened.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when happened.button.button == SDL_BUTTON_LEFT:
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
            case SDL_EventType.SDL_EVENT_KEY_UP when ToKey(happened.key.key) is { } key:
                client.KeyReleased(key);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED or SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                isStale = true;
                break;
            case SDL_EventType.SDL_EVENT_QUIT:
                client.CloseRequested();
                break;
        }
    }

    private static Key? ToKey(SDL_Keycode code) => code == SDL_Keycode.SDLK_ESCAPE ? Key.Escape : null;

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
            if (!window.client.IsMoving)
                window.clock.Resume(window.time.Elapsed);
            window.Advance();
        }
        return true;
    }
}
