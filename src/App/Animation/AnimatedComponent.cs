namespace Merovane.App;

/// <summary>Fades a part of the interface in and out as one picture, always from where it is.</summary>
public class AnimatedComponent : Component
{
    private const float Duration = 0.25f;
    private const float Speed = 3;

    private CanvasGroup Group => Object.Get<CanvasGroup>() ?? Object.Attach(new CanvasGroup());

    public void FadeIn(float duration, Action? done) => FadeInOver(duration, done);

    public void FadeIn(Action? done) => FadeInOver(null, done);

    public void FadeOut(float duration, Action? done, bool isStillActiveAfterFadeOut) => FadeOutOver(duration, done, isStillActiveAfterFadeOut);

    public void FadeOut(Action? done, bool isStillActiveAfterFadeOut) => FadeOutOver(null, done, isStillActiveAfterFadeOut);

    public void Show(Action? done = null) => Show(Duration, done);

    public void Show(float duration, Action? done) => FadeIn(duration, done);

    public void Hide(Action? done = null) => Hide(Duration, done);

    public void Hide(float duration, Action? done) => FadeOut(duration, done, false);

    public float GetAlpha() => Group.Alpha;

    public void SetAlpha(float alpha) => Group.Alpha = alpha;

    private void FadeInOver(float? duration, Action? done)
    {
        Motion.Stop(Group.Opacity);
        IsActive = true;
        Play(FadeTo(1), duration, done, null);
    }

    private void FadeOutOver(float? duration, Action? done, bool isStillActive)
    {
        Motion.Stop(Group.Opacity);
        var fade = FadeTo(0);
        if (!IsActiveInHierarchy)
            done?.Invoke();
        else if (isStillActive || fade.IsThere)
            Play(fade, duration, done, null);
        else
            Play(fade, duration, done, () => IsActive = false);
    }

    private Fade FadeTo(float alpha) => new([Group.Opacity], null, alpha);

    private static void Play(Fade fade, float? duration, Action? done, Action? atEnd)
    {
        if (duration is { } seconds)
            fade.PlayOverDuration(seconds, done, atEnd);
        else
            fade.PlayAtSpeed(Speed, done, atEnd);
    }
}
