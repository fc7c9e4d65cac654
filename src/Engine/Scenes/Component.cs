namespace Merovane.Engine;

/// <summary>
/// Gives a scene object a look or a behaviour. Made on its own it brings its own object,
/// so a scene file can place it like any other child.
/// </summary>
public abstract class Component : IFilmed
{
    private SceneObject? host;
    private World? enabledIn;
    private bool isCreated;

    public SceneObject Object => host ?? new SceneObject(GetType().Name).Attach(this).host!;

    /// <summary>Further components on the same object.</summary>
    public IReadOnlyList<Component> Components
    {
        init
        {
            foreach (var component in value)
                Object.Attach(component);
        }
    }

    public IReadOnlyList<SceneObject> Children
    {
        get => Object.Children;
        init => Object.AddAll(value);
    }

    public string Name { get => Object.Name; set => Object.Name = value; }
    public bool IsActive { get => Object.IsActive; set => Object.IsActive = value; }
    public bool IsActiveInHierarchy => Object.IsActiveInHierarchy;
    public bool IsDestroyed => host is { IsDestroyed: true };
    public Vector3 Position { get => Object.Position; set => Object.Position = value; }
    public Vector3 WorldPosition { get => Object.WorldPosition; set => Object.WorldPosition = value; }
    public Vector3 Scale { get => Object.Scale; set => Object.Scale = value; }
    public float Rotation { get => Object.Rotation; set => Object.Rotation = value; }
    public Vector2 Size { get => Object.Size; set => Object.Size = value; }

    public static implicit operator SceneObject(Component component) => component.Object;

    /// <summary>Starts a routine on this component; its first step runs before the call returns. An inactive component starts none.</summary>
    public Routine? StartRoutine(IEnumerator<Wait> steps) => enabledIn?.Routines.Start(this, steps);

    public void Destroy() => Object.Destroy();

    public override string ToString() => $"{GetType().Name} {Name}";

    /// <summary>Runs once, before the call that first activates the object returns.</summary>
    protected virtual void OnCreate() { }

    protected virtual void OnEnable() { }

    protected virtual void OnDisable() { }

    /// <summary>Runs when the object is destroyed, if it had ever been active.</summary>
    protected virtual void OnDestroy() { }

    /// <summary>Runs after every change that <see cref="Changes.Change"/> makes or a film takes back.</summary>
    protected virtual void OnChanged() => Touch();

    /// <summary>Says that the picture has changed.</summary>
    protected internal void Touch() => host?.Touch();

    /// <summary>Says that the object needs another room than before, without a change of its size.</summary>
    private protected void AskForRoom() => host?.Parent?.Arrange();

    internal Film? Film => host?.Film;

    Film? IFilmed.Film => Film;

    void IFilmed.OnChanged() => OnChanged();

    internal void AttachTo(SceneObject newHost)
    {
        if (host is not null)
            throw new InvalidOperationException($"{this} already belongs to an object");
        host = newHost;
    }

    internal void Create()
    {
        if (isCreated)
            return;
        isCreated = true;
        OnCreate();
    }

    internal void Enable(World world)
    {
        if (enabledIn is not null || !isCreated)
            return;
        enabledIn = world;
        world.Sight.Follow(this);
        OnEnable();
    }

    internal void Disable()
    {
        if (enabledIn is not { } world)
            return;
        world.Routines.StopAll(this);
        world.Sight.Forget(this);
        enabledIn = null;
        // Whatever leaves the stage leaves it whole: a hook that fails is told to the world and keeps nobody else.
        world.Guard(OnDisable);
    }

    internal void End()
    {
        if (isCreated)
            World.Current.Guard(OnDestroy);
    }
}
