namespace Merovane.App;

/// <summary>A group of pictures and texts that comes and goes as a whole, a little faster than others.</summary>
public sealed class AnimatedSceneObject : FadeInOutComponent
{
    private const float Duration = 0.2f;

    public void AnimateToOpaque(Action? done) => Show(Duration, done);

    public void AnimateToTransparent(Action? done) => Hide(Duration, done);

    public void SetTransparentNow() => SetAlpha(0);
}
