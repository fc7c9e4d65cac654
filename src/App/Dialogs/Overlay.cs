namespace Merovane.App;

/// <summary>
/// Something that lies over the whole stage and takes every press until it is closed.
/// It appears softly and goes at once; Escape and, where it is wished, a click beside it close it.
/// </summary>
public abstract class Overlay : Component, IBackKeyTaker
{
    private const float FadeTime = 0.125f;

    private readonly CanvasGroup canvasGroup;
    private readonly PageGround scrim = new() { Color = Palette.Shade.Faded(0.7f) };

    protected Overlay()
    {
        Object.Attach(new Canvas { Order = Layers.Dialog });
        canvasGroup = Object.Attach(new CanvasGroup());
        Object.Add(scrim);
        IsActive = false;
    }

    public void Hide() => IsActive = false;

    public bool TakeBackKey()
    {
        Cancel();
        return true;
    }

    /// <summary>Whether a click beside the window closes it.</summary>
    public void SetBlurPanelClickable(bool isClickable) => scrim.Clicked = isClickable ? Cancel : null;

    /// <param name="isSoft">Whether it fades in; what follows another overlay at once does not, or the screen would flash between the two.</param>
    protected void Open(bool isSoft = true)
    {
        IsActive = true;
        canvasGroup.Alpha = isSoft ? 0 : 1;
        this.FadeTo(1, FadeTime).Play();
    }

    /// <summary>What Escape does.</summary>
    protected virtual void Cancel() => Hide();
}
