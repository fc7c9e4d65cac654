namespace Merovane.Engine;

/// <summary>
/// Everything that lives: the objects, the clock, the routines and whoever takes the pointer and the back key.
/// It advances in ticks of 1/60 second, driven by a window or by a test. Each thread has one of its own.
/// </summary>
public sealed partial class World : IDisposable
{
    /// <summary>Seconds of one tick, whatever the display does.</summary>
    public const float TickTime = 1 / 60f;

    [ThreadStatic]
    private static World? current;

    private readonly Dictionary<Type, object> services = [];
    private readonly MainThread mainThread;

    public World()
    {
        SystemFonts.Skip();
        current = this;
        mainThread = new MainThread(this);
        Routines = new RoutineRunner(this);
        Scenes = new SceneCatalogue(this);
        Pointer = new Pointer(this);
        BackKey = new BackKey(this);
        Root = new SceneObject("World");
        Sight = new Sight(Root);
        Drawing = new StageDrawing(Sight);
        Root.Enter(this, null);
        Root.RefreshActivity();
    }

    public static World Current => current ?? throw new InvalidOperationException("No world lives on this thread");

    public static bool Exists => current is not null;

    /// <summary>The parent of all scenes and of what outlives them.</summary>
    public SceneObject Root { get; }
    public SceneCatalogue Scenes { get; }
    internal RoutineRunner Routines { get; }
    internal Sight Sight { get; }
    internal StageDrawing Drawing { get; }
    public Pointer Pointer { get; }
    public BackKey BackKey { get; }

    /// <summary>The motion under way for each target.</summary>
    internal Dictionary<object, Motion> Motions { get; } = [];

    /// <summary>The targets whose motions are being stopped. What follows on them meanwhile gives way at once.</summary>
    internal HashSet<object> StoppedTargets { get; } = [];

    /// <summary>Motions start at their end.</summary>
    internal bool SkipsMotions { get; private set; }

    public int TickCount { get; private set; }

    /// <summary>The program has ended itself.</summary>
    public bool IsClosed { get; private set; }

    /// <summary>Seconds since the world began.</summary>
    public float Time => TickCount * TickTime;

    /// <summary>Whether anything is under way; an idle world needs no ticks until something happens.</summary>
    public bool IsMoving => Routines.IsRunning || Scenes.IsBusy || mainThread.HasWork;

    /// <summary>Wakes the window of an idle world; raised on any thread.</summary>
    internal event Action? Woken
    {
        add => mainThread.Woken += value;
        remove => mainThread.Woken -= value;
    }

    /// <summary>Offers one object of a kind to everybody, the preferences for example.</summary>
    public void Provide<T>(T service) where T : class => services[typeof(T)] = service;

    /// <summary>Takes back what was provided as this kind.</summary>
    public void Withdraw<T>() where T : class => services.Remove(typeof(T));

    /// <summary>What was provided as this kind, if anything was.</summary>
    public T? FindService<T>() where T : class => services.GetValueOrDefault(typeof(T)) as T;

    /// <summary>What was provided as this kind.</summary>
    public T Service<T>() where T : class => FindService<T>()
        ?? throw new InvalidOperationException($"Nobody provides {typeof(T).Name}");

    /// <summary>Ends the program after this tick.</summary>
    public void Quit() => IsClosed = true;

    public void Tick()
    {
        mainThread.TakeThread();
        TickCount++;
        mainThread.RunWork();
        Scenes.RunPending();
        Routines.Tick();
        if (NeedsDrawing)
            Guard(Pointer.Refresh);
    }

    public void Dispose()
    {
        Root.Destroy();
        mainThread.Dispose();
        if (current == this)
            current = null;
    }
}
