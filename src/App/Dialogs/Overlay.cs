namespace Merovane.App;

/// <summary>
/// Something that lies over the whole stage and takes every press until it is closed.
/// It appears softly and goes at once; Escape and, where it is wished, a click beside it close it.
/// </summary>
public abstract class Overlay : Component, IBackKeyTaker
{
    private const float FadeTime = 0.125f;

    private readonly AnimatedComponent fader;
    private readonly PageGround scrim = new();

    protected Overlay()
    {
        Object.Attach(new Canvas { Order = Layers.Dialog });
        fader = Object.Attach(new AnimatedComponent());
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

    protected void Open() => fader.Show(FadeTime);

    /// <summary>What Escape does.</summary>
    protected virtual void Cancel() => Hide();
}
