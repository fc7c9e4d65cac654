namespace Merovane.App;

/// <summary>Covers everything behind a page, the bands beside the stage too, and takes the pointer from it.</summary>
public class PageGround : Shape, IPointerTarget
{
    private const float LongestClick = 48;

    private Vector2 pressPoint;
    private bool isSwiped;

    public PageGround()
    {
        Size = (Stage.Width, Stage.Height);
        Growth = Stage.Surroundings;
    }

    /// <summary>What a click beside the things in front does.</summary>
    public Action? Clicked { get; set; }

    bool IPointerTarget.Contains(Vector2 point, Box box) => true;

    void IPointerTarget.OnPointerDown(Vector2 point) => pressPoint = point;

    void IPointerTarget.OnPointerUp(Vector2 point) => isSwiped = (point - pressPoint).Length > LongestClick;

    /// <summary>Whoever holds a tablet swipes beside the window to scroll it, and does not want it closed.</summary>
    void IPointerTarget.OnClick()
    {
        if (!isSwiped)
            Clicked?.Invoke();
    }

    protected override void OnEnable()
    {
        World.Current.Pointer.IgnoreSecondClick();
        // A hint speaks of what lies behind by now, and would cover a heading.
        World.Current.Root.Find<HintPanel>()?.HideHint();
    }

    protected override void OnDisable() => World.Current.Pointer.IgnoreSecondClick();
}
