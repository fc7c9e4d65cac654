namespace Merovane.App;

/// <summary>A pill with one hint that slides in from the top of the stage and out again.</summary>
public sealed class HintPanel : Component, IPointerTarget
{
    private const float ShownY = 104;
    private const float HiddenY = -100;
    private const float ShowDuration = 0.25f;
    private const float HideDuration = 0.125f;
    private const float Height = 60;
    private const float MaxTextWidth = 1100;

    private readonly Label hintText = new() { Style = TextRoles.Hint, Color = Palette.Label };
    private readonly CanvasGroup group = new();
    private readonly Row row = new() { FitsWidth = true, Padding = new(12, 0, 28, 0), Spacing = 12, VerticalAlign = VerticalAlign.Middle };
    private Routine? hideRoutine;

    public HintPanel()
    {
        IsActive = false;
        Size = (0, Height);
        Object.Attach(new Shape { Color = Palette.Paper, Radius = 30, Shadow = Shadows.Soft });
        Object.Attach(row);
        Object.Attach(group);
        Object.AddAll([
            new Shape { Size = (40, 40), Radius = 20, Color = Palette.Look, Children = [
                new Picture { Position = (7, 7), Size = (26, 26), Source = "Icons/hint", Tint = Palette.Ink, LineWidth = 6 }] },
            hintText]);
    }

    /// <summary>The hint is coming in.</summary>
    public bool IsStartMovingDown { get; private set; }

    /// <summary>The hint is going out.</summary>
    public bool IsStartMovingUp { get; private set; }

    private bool IsComingOrShown => IsActiveInHierarchy && !IsStartMovingUp;

    /// <summary>The hint has come in and stands still.</summary>
    public bool IsVisible() => IsComingOrShown && !IsStartMovingDown;

    /// <summary>Shows a hint in the place of the one before until somebody hides it; the completion runs when it has come in, or when another hint takes its place.</summary>
    public void ShowHint(string text, Action? shownCallback = null)
    {
        hideRoutine?.Stop();
        var from = IsActive ? Position.Y : HiddenY;
        IsActive = true;
        hintText.Text = text;
        hintText.Size = (World.Current.Service<FontLibrary>().Layout(text, hintText.Style, MaxTextWidth).Width, Height);
        Slide(from, ShownY, ShowDuration, () => IsStartMovingDown = false, shownCallback);
    }

    /// <summary>The same for a time.</summary>
    public void ShowHint(string text, float seconds)
    {
        ShowHint(text);
        hideRoutine = StartRoutine(Wait.AndCall(seconds, HideHint));
    }

    public void HideHint()
    {
        hideRoutine?.Stop();
        if (IsComingOrShown)
            Slide(Position.Y, HiddenY, HideDuration, () => IsActive = false, null);
    }

    bool IPointerTarget.IsClickable => true;

    /// <summary>Takes the hint away, and does nothing on the board behind it.</summary>
    void IPointerTarget.OnClick()
    {
        World.Current.Pointer.IgnoreSecondClick();
        HideHint();
    }

    protected override void OnEnable()
    {
        row.Arrange();
        Place(Position.Y);
    }

    protected override void OnDisable() => (IsStartMovingDown, IsStartMovingUp) = (false, false);

    private void Slide(float from, float to, float duration, Action atEnd, Action? done)
    {
        Motion.Stop(this);
        (IsStartMovingDown, IsStartMovingUp) = (to == ShownY, to == HiddenY);
        new Motion(Object)
        {
            Target = this,
            Ticks = duration / World.TickTime,
            Change = share => Place(from + (to - from) * share),
            AtEnd = atEnd,
            Done = done,
        }.Play();
    }

    /// <summary>In a high window the place above the stage is seen too, so the pill comes out of nothing there.</summary>
    private void Place(float y)
    {
        Position = ((Stage.Width - Size.X) / 2, y);
        group.Alpha = (y - HiddenY) / (ShownY - HiddenY);
    }
}
