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
    private readonly Row row = new() { FitsWidth = true, Padding = new(12, 0, 28, 0), Spacing = 12, VerticalAlign = VerticalAlign.Middle };

    // In a high window the place above the stage is seen too, so the pill comes out of nothing there.
    private readonly AnimatedComponent fader = new();

    private Routine? hideRoutine;

    public HintPanel()
    {
        IsActive = false;
        Size = (0, Height);
        Object.Attach(new Shape { Color = Palette.Paper, Radius = 30, Shadow = Shadows.Soft });
        Object.Attach(row);
        Object.Attach(fader);
        Object.AddAll([
            new Shape { Size = (40, 40), Radius = 20, Color = Palette.Look, Children = [
                new Picture { Position = (7, 7), Size = (26, 26), Source = "Icons/hint", Tint = Palette.Ink, LineWidth = 6 }] },
            hintText]);
    }

    /// <summary>The hint is coming in.</summary>
    public bool IsStartMovingDown => fader.IsShown && fader.Alpha < 1;

    /// <summary>The hint is going out.</summary>
    public bool IsStartMovingUp => IsActive && !fader.IsShown;

    /// <summary>The hint has come in and stands still.</summary>
    public bool IsVisible() => IsActiveInHierarchy && fader is { IsShown: true, Alpha: 1 };

    /// <summary>Shows a hint in the place of the one before until somebody hides it; the completion runs when it has come in, or when another hint takes its place.</summary>
    public void ShowHint(string text, Action? shownCallback = null)
    {
        hideRoutine?.Stop();
        if (!IsActive)
            Position = (0, HiddenY);
        hintText.Text = text;
        hintText.Size = (hintText.Style.Layout(text, MaxTextWidth).Width, Height);
        fader.Show(ShowDuration, shownCallback);
        SlideTo(ShownY, ShowDuration);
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
        if (!fader.IsShown)
            return;
        fader.Hide(HideDuration);
        SlideTo(HiddenY, HideDuration);
    }

    bool IPointerTarget.IsClickable => true;

    /// <summary>Takes the hint away, and does nothing on the board behind it.</summary>
    void IPointerTarget.OnClick() => HideHint();

    protected override void OnEnable()
    {
        row.Arrange();
        Centre();
    }

    private void SlideTo(float y, float seconds)
    {
        Centre();
        this.GlideTo(Position.WithY(y), seconds).Play();
    }

    private void Centre() => Position = Position.WithX((Stage.Width - Size.X) / 2);
}
