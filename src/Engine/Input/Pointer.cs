namespace Merovane.Engine;

/// <summary>Leads the mouse to the topmost taker and to nobody else.</summary>
public sealed class Pointer(World world)
{
    private const float DragThreshold = 8;
    private const float DoubleClickTime = 0.5f;

    // A finger misses at its press and again later, on a tablet by 24 units each time.
    private const float FingerReach = 48;

    private Component? hovered;
    private Component? pressed;
    private IDragTaker? dragging;
    private Vector2 pressPoint;
    private Vector2? lastPoint;
    private Routine? secondClick;
    private bool ignoresSecondClick;
    private bool isHeldBack;

    /// <summary>Whether a click would do something where the pointer is.</summary>
    public bool IsOverClickable => Target(hovered) is { IsClickable: true };

    /// <summary>Whether the pointer is farther from where it was pressed last than a finger that means the same place.</summary>
    public bool IsFarFromPress => lastPoint is { } point && (point - pressPoint).Length > FingerReach;

    public void Move(Vector2 point)
    {
        lastPoint = point;
        // No half of a double click goes so far.
        if (isHeldBack && IsFarFromPress)
            BeginPress();
        Refresh();
        if (dragging is null)
            TakeOver(point);
        if (dragging is not null)
            dragging.OnDrag(point);
        else if (Target(pressed) is { } target)
            target.OnPointerDrag(pressed!.Object.FromStage(point));
    }

    public void Press(Vector2 point)
    {
        lastPoint = point;
        isHeldBack = secondClick is { IsRunning: true } && !IsFarFromPress;
        pressPoint = point;
        if (!isHeldBack)
            BeginPress();
    }

    /// <param name="isClick">False when another window gets the release: the press ends, and that is all.</param>
    public void Release(Vector2 point, bool isClick = true)
    {
        var (component, dragged) = (pressed, dragging);
        (pressed, dragging, isHeldBack) = (null, null, false);
        dragged?.OnDragEnd();
        if (Target(component) is { } target)
            LetGo(target, component!, point, isClick);
        else
            Remains(component)?.OnPointerCancel();
        Hover(world.Sight.PointerTargetAt(point));
    }

    /// <summary>
    /// Keeps the second half of a double click from what stays but would do more than was meant, and from what is uncovered only later.
    /// What a click lays under the pointer at once needs no word.
    /// </summary>
    public void IgnoreSecondClick() => ignoresSecondClick = true;

    public void Leave()
    {
        lastPoint = null;
        Hover(null);
    }

    /// <summary>Turns what lies in front, from anywhere: the pointer mostly still rests on what it clicked last, the button that opened a page for example.</summary>
    public void Wheel(Vector2 point, Vector2 notches)
    {
        var things = world.Sight.LookAround();
        for (var i = things.Length - 1; i >= 0; i--)
            if (!things[i].IsLeaving && things[i].Object.Get<IWheelTaker>() is { } taker && taker.OnWheel(notches))
                break;
        Move(point);
    }

    /// <summary>Looks what lies under the pointer, unless it is pressed. Controls may also have come or gone while it rests.</summary>
    internal void Refresh()
    {
        if (pressed is null && dragging is null && lastPoint is { } point)
            Hover(world.Sight.PointerTargetAt(point));
    }

    private void BeginPress()
    {
        isHeldBack = false;
        secondClick?.Stop();
        Hover(world.Sight.PointerTargetAt(pressPoint));
        pressed = hovered;
        for (var at = pressed?.Object; at is not null; at = at.Parent)
            if (at.Get<IDragTaker>() is { } taker && taker.OnPress())
                pressed = (Component)taker;
        Target(pressed)?.OnPointerDown(pressed!.Object.FromStage(pressPoint));
    }

    private void LetGo(IPointerTarget target, Component component, Vector2 point, bool isClick)
    {
        target.OnPointerUp(component.Object.FromStage(point));
        // The release itself may have removed it, or brought something in front of it. And once a scene is on its way
        // in or out, the learner has done what he wanted here.
        if (!isClick || Target(component) is null || world.Scenes.IsBusy || world.Sight.PointerTargetAt(point) != component)
            return;
        // What was said before, when a page closed by Escape for example, was not about this click.
        ignoresSecondClick = false;
        target.OnClick();
        // A double click means what its first half has hit, not what has taken the place of that.
        if (ignoresSecondClick || world.Scenes.IsBusy || world.Sight.PointerTargetAt(point) != component)
            secondClick = world.Routines.Start(null, Wait.AndCall(DoubleClickTime, static () => { }));
    }

    private void Hover(Component? component)
    {
        if (component == hovered)
            return;
        // First of all, or a hook that fails would do so again in every tick.
        (var left, hovered) = (hovered, component);
        Remains(left)?.OnPointerLeave();
        Target(hovered)?.OnPointerEnter();
    }

    /// <summary>A press that has become a drag belongs to the nearest list around it, unless the control itself is dragged.</summary>
    private void TakeOver(Vector2 point)
    {
        if (Target(pressed) is not { } target || pressed is IDragged)
            return;
        // Lists scroll up and down only. But whoever goes far over one wants to see more of it, and chooses nothing, though there may be no more.
        var isUpOrDown = MathF.Abs(point.Y - pressPoint.Y) > DragThreshold;
        for (var at = pressed!.Object; at is not null && dragging is null; at = at.Parent)
            if (at.Get<IDragTaker>() is { } taker && (IsFarFromPress || isUpOrDown && taker.IsDraggable))
                dragging = taker;
        if (dragging is null)
            return;
        pressed = null;
        target.OnPointerCancel();
        // Where it became a drag: between two pictures of a slow computer the pointer may have gone all of its way.
        var way = point - pressPoint;
        dragging.OnDragStart(pressPoint + way * (DragThreshold / way.Length));
    }

    /// <summary>An object that has gone or is hidden takes nothing more.</summary>
    private static IPointerTarget? Target(Component? component) =>
        component is { IsActiveInHierarchy: true } ? (IPointerTarget)component : null;

    /// <summary>Only whether the pointer has left it is told to a hidden object too: it may come back.</summary>
    private static IPointerTarget? Remains(Component? component) => component is { IsDestroyed: false } ? (IPointerTarget)component : null;
}
