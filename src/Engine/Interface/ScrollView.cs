namespace Merovane.Engine;

/// <summary>
/// Shows a content that is higher than its object through the object's box. It is moved by the wheel,
/// by dragging, after which it glides to a stop, and by a scroll bar that may stand anywhere.
/// </summary>
public sealed class ScrollView : Component, IDragTaker, IWheelTaker, IArranging
{
    private const float WheelStep = 110;
    private const float SlowestGlide = 15;
    private const float SlowestCatch = 200;
    private const float DragGlide = 0.95f;
    private const float WheelGlide = 0.8f;

    private readonly Mask mask = new();
    private SceneObject? content;
    private float contentY;
    private float velocity;
    private float glide;
    private float grip;
    private bool isDragged;
    private Routine? motion;

    public ScrollView() => Object.Attach(mask);

    /// <summary>The content has moved, or there is more or less of it.</summary>
    internal event Action? Scrolled;

    /// <summary>What is scrolled; it moves into the view. One that was there before stays in the view until somebody takes it away.</summary>
    public SceneObject? Content
    {
        get => content is { IsDestroyed: true } ? null : content;
        set
        {
            content = value;
            if (value is not null && value.Parent != Object)
                Object.Add(value);
            NormalizedPosition = 1;
        }
    }

    /// <summary>Lets the view go on below and beside the stage, to the edges of the window; for views that end with the stage.</summary>
    public bool ReachesOut { init => mask.ReachesOut = value; }

    /// <summary>How far the content has been pushed up out of the view.</summary>
    public float ContentY
    {
        get => contentY;
        set
        {
            contentY = Math.Clamp(value, 0, Room);
            if (Content is { } shown)
                shown.Position = (shown.Position.X, -World.Current.Drawing.ToWholePixels(contentY));
            Scrolled?.Invoke();
        }
    }

    /// <summary>The same as a share: 1 at the top, 0 at the bottom.</summary>
    public float NormalizedPosition
    {
        get => Room > 0 ? 1 - contentY / Room : 1;
        set
        {
            // What still glides would not stay there.
            velocity = 0;
            ContentY = (1 - value) * Room;
        }
    }

    /// <summary>How much of the content lies outside the view.</summary>
    internal float Room => MathF.Max(0, (Content?.Size.Y ?? 0) - Size.Y);

    bool IDragTaker.IsDraggable => Room > 0;

    public void Arrange() => ContentY = contentY;

    public bool Contains(Vector2 point, Box box) => mask.Box.Contains(point);

    /// <summary>Whoever has thrown the content and presses it wants to stop it. After the wheel a click is meant for what lies there.</summary>
    bool IDragTaker.OnPress()
    {
        var isCaught = glide == DragGlide && MathF.Abs(velocity) > SlowestCatch;
        velocity = 0;
        return isCaught;
    }

    void IDragTaker.OnDragStart(Vector2 stagePoint)
    {
        isDragged = true;
        grip = contentY + stagePoint.Y;
        Glide(0, DragGlide);
    }

    void IDragTaker.OnDrag(Vector2 stagePoint)
    {
        if (isDragged)
            ContentY = grip - stagePoint.Y;
    }

    void IDragTaker.OnDragEnd() => isDragged = false;

    /// <summary>False when all of the content is seen anyway.</summary>
    public bool OnWheel(Vector2 notches)
    {
        if (Room == 0)
            return false;
        // All steps of the slowing glide together make the way of one notch.
        Glide(velocity - notches.Y * WheelStep * (1 - WheelGlide) / World.TickTime, WheelGlide);
        return true;
    }

    protected override void OnEnable() => Arrange();

    protected override void OnDisable() => (isDragged, velocity) = (false, 0);

    private void Glide(float newVelocity, float newGlide)
    {
        (velocity, glide) = (newVelocity, newGlide);
        if (motion is not { IsRunning: true })
            motion = StartRoutine(Move());
    }

    private IEnumerator<Wait> Move()
    {
        for (var before = contentY; isDragged || MathF.Abs(velocity) > SlowestGlide; before = contentY)
        {
            yield return Wait.Tick;
            if (isDragged)
            {
                // The average of the last moments, or a jerk at the release would throw the content away.
                velocity += ((contentY - before) / World.TickTime - velocity) * 0.4f;
                continue;
            }
            ContentY += velocity * World.TickTime;
            velocity = contentY == before ? 0 : velocity * glide;
        }
        // What is left would take long and is hardly seen, but a slow finger on a trackpad turns by nothing else.
        if (glide == WheelGlide)
            ContentY += velocity * World.TickTime / (1 - WheelGlide);
        velocity = 0;
    }
}
