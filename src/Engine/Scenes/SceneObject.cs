namespace Merovane.Engine;

/// <summary>One thing on a scene: a name, a place, a box, children, and the components that make it look and act.</summary>
public sealed partial class SceneObject : IFilmed
{
    private readonly List<SceneObject> children = [];
    private readonly List<Component> components = [];
    private World? world;

    public SceneObject(string name = "") => Name = name;

    public string Name { get; set; }

    public SceneObject? Parent { get; private set; }

    /// <summary>The scene whose loading brought this object; it goes with that scene wherever it has moved.</summary>
    internal SceneObject? Scene { get; private set; }

    /// <summary>The children in drawing order; an initialiser adds them.</summary>
    public IReadOnlyList<SceneObject> Children
    {
        get => children;
        init => AddAll(value);
    }

    /// <summary>What makes this object look and act; an initialiser adds to it.</summary>
    public IReadOnlyList<Component> Components
    {
        get => components;
        init
        {
            foreach (var component in value)
                Attach(component);
        }
    }

    /// <summary>Gives the object one more component.</summary>
    public T Attach<T>(T component) where T : Component
    {
        component.AttachTo(this);
        components.Add(component);
        Keep(component);
        InvalidatePlace();
        if (IsActiveInHierarchy)
            Wake();
        Touch();
        return component;
    }

    public SceneObject Add(SceneObject child)
    {
        child.MoveInto(this, children.Count);
        return child;
    }

    public void AddAll(IEnumerable<SceneObject> newChildren)
    {
        foreach (var child in newChildren)
            Add(child);
    }

    /// <summary>Puts the object under another parent; it keeps its own position.</summary>
    internal void MoveInto(SceneObject parent, int index)
    {
        ObjectDisposedException.ThrowIf(IsDestroyed, this);
        var before = Parent;
        NoteMove(parent);
        before?.children.Remove(this);
        parent.children.Insert(Math.Min(index, parent.children.Count), this);
        Parent = parent;
        InvalidatePlace();
        Enter(parent.world, parent.Scene);
        RefreshActivity();
        before?.Arrange();
        parent.Arrange();
        Touch();
    }

    /// <summary>The component of this kind on this very object.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T match)
                return match;
        return null;
    }

    /// <summary>The first component of this kind on the object or below it, inactive objects left out.</summary>
    public T? Find<T>() where T : class
    {
        if (!IsActiveInHierarchy)
            return null;
        if (Get<T>() is { } own)
            return own;
        foreach (var child in children)
            if (child.Find<T>() is { } match)
                return match;
        return null;
    }

    /// <summary>All components of this kind on the object and below it, in tree order.</summary>
    public List<T> FindAll<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        Collect(found, includeInactive);
        return found;
    }

    public override string ToString() => Name;

    /// <summary>Says that the picture has changed.</summary>
    internal void Touch()
    {
        Version++;
        world?.Touch();
    }

    /// <summary>Counts all that could make the object another picture.</summary>
    internal int Version { get; private set; }

    /// <summary>Has the children put in their places again, if somebody here does that: one of them came, went or needs another room.</summary>
    internal void Arrange()
    {
        if (IsActiveInHierarchy)
            Get<IArranging>()?.Arrange();
    }

    internal void MarkAsScene() => Scene = this;

    internal void Enter(World? newWorld, SceneObject? scene)
    {
        // What comes onto the stage beside all scenes comes for the one in front.
        if (world is null)
            Scene ??= scene ?? newWorld?.Scenes.Front;
        world = newWorld;
        IsOnBoard = BelongsToBoard(Parent);
        foreach (var child in children)
            child.Enter(newWorld, Scene);
    }

    private void Collect<T>(List<T> found, bool includeInactive) where T : class
    {
        if (!includeInactive && !IsActiveInHierarchy)
            return;
        foreach (var component in components)
            if (component is T match)
                found.Add(match);
        foreach (var child in children)
            child.Collect(found, includeInactive);
    }
}
