namespace Merovane.App;

/// <summary>A box of an array and the value on it, which fade as one. Every fade goes on from what is seen.</summary>
public class BaseArrayItem : Component
{
    public const float AnimateToOpaqueSpeed = 10;

    public BaseArrayItem() => Object.AddAll([Background, Value]);

    protected ArrayCell Background { get; } = new();

    protected ValueLabel Value { get; } = new();

    public Vector3 GetPosition() => WorldPosition;

    public float GetWidth() => RendererUtils.GetWidth(Background);

    public float GetSpriteBackgroundAlpha() => Background.Alpha;

    public void MakeTransparent() => Background.Alpha = Value.Alpha = 0;

    /// <summary>Lets the item appear out of nothing, even if it was seen before.</summary>
    public void AnimateToOpaque(Action? done)
    {
        MakeTransparent();
        AnimateToOpaque(AnimateToOpaqueSpeed, done);
    }

    public void AnimateToOpaque(float speed, Action? done) => AlphaAnimate(1, speed, done);

    public void AnimateToTransparent(float speed, Action? done) => AlphaAnimate(0, speed, done);

    public void AlphaAnimate(float alpha, float speed, Action? done) =>
        Tweens.FadeRenderersAtSpeed([Background, Value], GetSpriteBackgroundAlpha(), alpha, speed, done);
}
