namespace Merovane.App;

/// <summary>A frame or marker that travels along one row: only its x ever changes.</summary>
public sealed class MovableObject : Component
{
    private const float FadeDuration = 0.2f;

    private Vector3 initialPosition;

    public void ShowNowAt(float x)
    {
        IsActive = true;
        WorldPosition = initialPosition.WithX(x);
    }

    public void HideNow() => IsActive = false;

    public void MoveTo(float x, Action? done) => AppUtils.MoveTo(this, initialPosition.WithX(x), done);

    public void AnimateToOpaque(float x, Renderer renderer, Action? done)
    {
        ShowNowAt(x);
        Tweens.FadeRendererOverDuration(renderer, 0, 1, FadeDuration, done);
    }

    public void AnimateToTransparent(Renderer renderer, Action? done) =>
        new Fade([renderer.Opacity], null, 0).PlayOverDuration(FadeDuration, done, HideNow);

    protected override void OnCreate() => initialPosition = WorldPosition;
}
