namespace Merovane.App;

/// <summary>A pointer that marks one item of a row and slides from item to item. It is not seen before it is shown.</summary>
public sealed class LabelMarker : PointerPill
{
    private const float FadeDuration = 0.2f;

    public LabelMarker() => Alpha = 0;

    /// <summary>The key of the caption.</summary>
    public string StringId { init => Text = TextLookup.GetForLanguage(value, AppUtils.GetProgrammingLanguage()); }

    /// <summary>The item it marks, for whoever places it.</summary>
    public int OptionalIndex { get; set; }

    public void Show(Action? done) => Tweens.FadeInRenderer(this, done, FadeDuration);

    /// <summary>The marker stays active, only unseen.</summary>
    public void Hide(Action? done) => Tweens.FadeOutRenderer(this, done, FadeDuration);

    public void MoveTo(Vector3 position, Action? done) => AppUtils.MoveTo(this, position, done);

    public void MoveToByX(float x, float speed, Action? done) => AppUtils.MoveTo(this, WorldPosition.WithX(x), speed, done);

    public void SetPositionX(float x) => WorldPosition = WorldPosition.WithX(x);
}
