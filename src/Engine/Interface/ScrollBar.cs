namespace Merovane.Engine;

/// <summary>Shows which part of a scroll view's content is seen, and moves it. It stands wherever its object is, and hides when all is seen.</summary>
public sealed class ScrollBar : Button, IDragged
{
    private const float ShortestThumb = 40;

    private readonly Shape thumb = new() { Radius = float.MaxValue };
    private readonly ScrollView view;
    private float grip;

    public ScrollBar(ScrollView view)
    {
        this.view = view;
        view.Scrolled += Refresh;
        Object.Add(thumb);
    }

    /// <summary>The colour of the thumb.</summary>
    public required Color Color { get; init; }

    /// <summary>The colour of the thumb under the pointer.</summary>
    public required Color ActiveColor { get; init; }

    private float Way => Size.Y - thumb.Size.Y;

    public override bool Contains(Vector2 point, Box box) => thumb.IsActive && box.Grown(box.Width).Contains(point);

    public override void OnPointerDown(Vector2 point)
    {
        base.OnPointerDown(point);
        // A press beside the thumb brings its middle there.
        grip = point.Y - thumb.Position.Y;
        if (grip < 0 || grip > thumb.Size.Y)
            grip = thumb.Size.Y / 2;
        OnPointerDrag(point);
    }

    public override void OnPointerDrag(Vector2 point)
    {
        if (Way > 0)
            view.NormalizedPosition = 1 - Math.Clamp((point.Y - grip) / Way, 0, 1);
    }

    protected override void OnEnable()
    {
        OnStateChanged(State);
        Refresh();
    }

    protected override void OnStateChanged(ButtonState before) => thumb.Color = State == ButtonState.Normal ? Color : ActiveColor;

    private void Refresh()
    {
        thumb.IsActive = view.Room > 0;
        if (!thumb.IsActive)
            return;
        var height = MathF.Max(ShortestThumb, Size.Y * view.Size.Y / (view.Size.Y + view.Room));
        thumb.Size = (Size.X, height);
        thumb.Position = (0, (1 - view.NormalizedPosition) * (Size.Y - height));
    }
}
