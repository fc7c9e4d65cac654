namespace Merovane.Engine;

public sealed partial class SceneObject
{
    private bool isActive = true;
    private bool isCovered;

    /// <summary>The object's own flag; it is seen only while all its ancestors are active too.</summary>
    public bool IsActive
    {
        get => isActive;
        set
        {
            if (isActive == value || IsDestroyed)
                return;
            Film?.Note(() => IsActive = !value);
            isActive = value;
            RefreshActivity();
        }
    }

    public bool IsActiveInHierarchy { get; private set; }

    /// <summary>Another scene lies in front: all this is off until that has gone, and then as active as it says itself.</summary>
    internal bool IsCovered
    {
        set
        {
            isCovered = value;
            RefreshActivity();
        }
    }

    public bool IsDestroyed { get; private set; }

    /// <summary>Takes the object off the stage. It keeps all that it is and can come back.</summary>
    public void Leave()
    {
        if (Parent is not { } parent)
            return;
        world?.FinishMotions(this);
        var place = parent.children.IndexOf(this);
        Film?.Note(() => MoveInto(parent, place));
        parent.children.RemoveAt(place);
        Parent = null;
        Enter(null, null);
        RefreshActivity();
        parent.Arrange();
        parent.Touch();
    }

    /// <summary>Removes the object and all below it for good.</summary>
    public void Destroy()
    {
        if (IsDestroyed)
            return;
        IsActive = false;
        End();
        Parent?.children.Remove(this);
        Touch();
    }

    private bool MayBeActive => isActive && !isCovered;

    internal void RefreshActivity()
    {
        var active = MayBeActive && !IsDestroyed && (Parent?.IsActiveInHierarchy ?? world is not null);
        if (active == IsActiveInHierarchy)
            return;
        SetActiveBelow(active);
        if (active)
            Wake();
        else
            Sleep();
        Parent?.Arrange();
        Touch();
    }

    /// <summary>Everything below is created before anything is enabled, so hooks find their neighbours ready.</summary>
    private void Wake()
    {
        CreateBelow();
        EnableBelow();
    }

    private void SetActiveBelow(bool active)
    {
        IsActiveInHierarchy = active;
        foreach (var child in children)
            if (child.MayBeActive)
                child.SetActiveBelow(active);
    }

    // Hooks may add, switch or destroy objects: what is new wakes itself, what has left must not hide its neighbour.
    private void CreateBelow()
    {
        for (var i = 0; i < components.Count && IsActiveInHierarchy; i++)
            components[i].Create();
        foreach (var child in children.ToArray())
            child.CreateBelow();
    }

    private void EnableBelow()
    {
        for (var i = 0; i < components.Count && IsActiveInHierarchy; i++)
            components[i].Enable(world!);
        foreach (var child in children.ToArray())
            child.EnableBelow();
    }

    private void Sleep()
    {
        for (var i = 0; i < components.Count && !IsActiveInHierarchy; i++)
            components[i].Disable();
        foreach (var child in children.ToArray())
            child.Sleep();
    }

    private void End()
    {
        IsDestroyed = true;
        foreach (var component in components.ToArray())
            component.End();
        foreach (var child in children.ToArray())
            child.End();
    }
}
