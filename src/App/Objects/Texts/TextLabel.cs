namespace Merovane.App;

/// <summary>A caption that follows something along a row: only its x ever changes.</summary>
public sealed class TextLabel : Label
{
    public TextLabel() => Color = AppColors.SystemText;

    public void CenteredAround(float x) => WorldPosition = WorldPosition.WithX(x);

    public void Show(float speed) => Tweens.FadeRendererAtSpeed(this, 0, 1, speed);

    public void Hide(float speed) => Tweens.FadeRendererAtSpeed(this, 1, 0, speed);
}
