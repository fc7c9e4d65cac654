namespace Merovane.App;

public static partial class Tweens
{
    public static float GetPlainUiTextAlpha(Label text) => text.Alpha;

    public static void FadeCanvasGroupOverDurationAfterDelay(float initDelay, CanvasGroup group, float startAlpha, float endAlpha, float duration, Action? done = null) =>
        new Fade([group.Opacity], startAlpha, endAlpha) { Delay = initDelay }.PlayOverDuration(duration, done);

    public static void FadePlainUiTextOverDurationAfterDelay(float initDelay, Label text, float startAlpha, float endAlpha, float duration, Action? done = null) =>
        new Fade([text.Opacity], startAlpha, endAlpha) { Delay = initDelay }.PlayOverDuration(duration, done);

    public static void FadeCanvasGroupsAtSpeedAfterDelay(float initDelay, IEnumerable<CanvasGroup> groups, float startAlpha, float endAlpha, float speed, Action? done = null) =>
        AtSpeed(groups.Select(group => group.Opacity), startAlpha, endAlpha, speed, done, initDelay);

    public static void FadeRendererGroupsAtSpeedAfterDelay(float initDelay, IEnumerable<IEnumerable<Renderer>> groups, float startAlpha, float endAlpha, float speed, Action? done = null) =>
        FadeRenderersAtSpeedAfterDelay(initDelay, groups.SelectMany(group => group), startAlpha, endAlpha, speed, done);

    public static void FadeOutCanvasGroupAtSpeed(CanvasGroup group, float speed, Action? done = null) =>
        AtSpeed([group.Opacity], null, 0, speed, done);

    /// <summary>Fades the line by the speed times the given step in every tick.</summary>
    public static void FadeLineAtSpeedWithStep(Polyline line, float startAlpha, float endAlpha, float speed, Action? done, float alphaStep) =>
        FadeLineAtSpeed(line, startAlpha, endAlpha, speed * alphaStep / Fade.StepAtUnitSpeed, done);

    public static void FadeCanvasGroupThroughMiddle(CanvasGroup group, float startAlpha, float middleAlpha, float endAlpha,
        float durationFromStartToMiddle, float durationFromMiddleToEnd, Action? done = null)
    {
        if (!IsAlpha(startAlpha) || !IsAlpha(middleAlpha) || !IsAlpha(endAlpha))
            throw new InvalidOperationException($"Wrong alpha. startAlpha = {startAlpha}, middle = {middleAlpha}, endAlpha = {endAlpha}");
        if (durationFromStartToMiddle <= 0)
            throw new InvalidOperationException($"Duration from start to middle = {durationFromStartToMiddle}");
        if (durationFromMiddleToEnd <= 0)
            throw new InvalidOperationException($"Duration from middle to end = {durationFromMiddleToEnd}");
        FadeCanvasGroupOverDuration(group, startAlpha, middleAlpha, durationFromStartToMiddle,
            () => FadeCanvasGroupOverDuration(group, middleAlpha, endAlpha, durationFromMiddleToEnd, done));
    }

    /// <summary>Scales width and height by a factor, as gently as <see cref="StartScaleTo"/>.</summary>
    public static void StartZoomTo(SceneObject target, float zoom, float speed, Action? done = null) =>
        StartScaleTo(target, (target.Scale.X * zoom, target.Scale.Y * zoom, target.Scale.Z), speed, done);

    public static void TintSpriteAtSpeed(Renderer sprite, Action? done, Color startColor, Color endColor, float speed) =>
        Approach(sprite, ColorOf(sprite), startColor == endColor ? 0 : 1, speed, share => sprite.Color = Color.Lerp(startColor, endColor, share), done);

    public static void TintSpriteThroughMiddleAtSpeed(Renderer sprite, Action? done, Color startColor, Color middleColor, Color endColor, float speed) =>
        TintSpriteAtSpeed(sprite, () => TintSpriteAtSpeed(sprite, done, middleColor, endColor, speed), startColor, middleColor, speed);

    public static void CountIntThroughMiddleOverDuration(SceneObject host, int startNumber, int middleNumber, int endNumber,
        float durationFromStartToMiddle, float durationFromMiddleToEnd, Action<int>? callback, Action? done = null) =>
        CountIntOverDuration(host, startNumber, middleNumber, durationFromStartToMiddle, callback,
            () => CountIntOverDuration(host, middleNumber, endNumber, durationFromMiddleToEnd, callback, done));

    public static Color RandomColor() => new(Random.Shared.NextSingle(), Random.Shared.NextSingle(), Random.Shared.NextSingle());
}
