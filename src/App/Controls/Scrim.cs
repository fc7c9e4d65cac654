namespace Merovane.App;

/// <summary>Darkens everything behind it while something lies in front.</summary>
public sealed class Scrim : PageGround
{
    private const float FadeTime = 0.125f;

    private readonly AnimatedComponent fader;

    public Scrim()
    {
        Color = Palette.Shade.Faded(0.7f);
        fader = Object.Attach(new AnimatedComponent());
        IsActive = false;
    }

    public bool IsShown => fader.IsShown;

    public void Show() => fader.Show(FadeTime);

    public void Hide() => fader.Hide(FadeTime);
}
