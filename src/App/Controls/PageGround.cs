namespace Merovane.App;

/// <summary>Darkens or covers everything behind what lies in front, the bands beside the stage too, and takes the pointer and the wheel from it.</summary>
public sealed class PageGround : Shape, IPointerTarget, IWheelTaker
{
    public PageGround()
    {
        Color = Palette.Shade.Faded(0.7f);
        Size = (Stage.Width, Stage.Height);
        Growth = Stage.Surroundings;
    }

    /// <summary>What a click beside the things in front does.</summary>
    public Action? Clicked { get; set; }

    bool IPointerTarget.Contains(Vector2 point, Box box) => true;

    /// <summary>Whoever holds a tablet swipes beside the window to scroll it, and does not want it closed.</summary>
    void IPointerTarget.OnClick()
    {
        if (!World.Current.Pointer.IsFarFromPress)
            Clicked?.Invoke();
    }

    bool IWheelTaker.OnWheel(Vector2 notches) => true;

    protected override void OnEnable()
    {
        // A hint speaks of what lies behind by now, and would cover a heading.
        World.Current.Root.Find<HintPanel>()?.HideHint();
    }
}
