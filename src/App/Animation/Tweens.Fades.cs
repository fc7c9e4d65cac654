namespace Merovane.App;

public static partial class Tweens
{
    // Over a duration in seconds, along a straight line.

    public static void FadeRendererOverDuration(Renderer renderer, float startAlpha, float endAlpha, float duration, Action? done = null) =>
        OverDuration([renderer.Opacity], startAlpha, endAlpha, duration, done);

    public static void FadeRenderersOverDuration(IEnumerable<Renderer?> renderers, float startAlpha, float endAlpha, float duration, Action? done = null) =>
        OverDuration(Opacities(renderers), startAlpha, endAlpha, duration, done);

    public static void FadeRenderersWithTextsOverDuration(IEnumerable<Renderer?> renderers, float startAlpha, float endAlpha, float duration, Action? done = null) =>
        FadeRenderersOverDuration(renderers, startAlpha, endAlpha, duration, done);

    public static void FadeLineOverDuration(Polyline line, float startAlpha, float endAlpha, float duration, Action? done = null) =>
        FadeRendererOverDuration(line, startAlpha, endAlpha, duration, done);

    public static void FadeLinesOverDuration(IEnumerable<Polyline> lines, float startAlpha, float endAlpha, float duration, Action? done = null) =>
        FadeRenderersOverDuration(lines, startAlpha, endAlpha, duration, done);

    public static void FadeCanvasGroupOverDuration(CanvasGroup group, float startAlpha, float endAlpha, float duration, Action? done = null) =>
        OverDuration([group.Opacity], startAlpha, endAlpha, duration, done);

    public static void FadeCanvasGroupsOverDuration(IEnumerable<CanvasGroup> groups, float startAlpha, float endAlpha, float duration, Action? done = null) =>
        OverDuration(groups.Select(group => group.Opacity), startAlpha, endAlpha, duration, done);

    // At a speed: 0.05 of alpha in a tick for each unit of it.

    public static void FadeRendererAtSpeed(Renderer renderer, float startAlpha, float endAlpha, float speed, Action? done = null) =>
        AtSpeed([renderer.Opacity], startAlpha, endAlpha, speed, done);

    public static void FadeRendererAtUnitSpeed(Renderer renderer, float startAlpha, float endAlpha, Action? done = null) =>
        FadeRendererAtSpeed(renderer, startAlpha, endAlpha, 1, done);

    public static void FadeRendererAtSpeedAfterDelay(float initDelay, Renderer renderer, float startAlpha, float endAlpha, float speed, Action? done = null) =>
        AtSpeed([renderer.Opacity], startAlpha, endAlpha, speed, done, initDelay);

    public static void FadeRenderersAtSpeed(IEnumerable<Renderer?> renderers, float startAlpha, float endAlpha, float speed, Action? done = null) =>
        AtSpeed(Opacities(renderers), startAlpha, endAlpha, speed, done);

    public static void FadeRenderersAtSpeedAfterDelay(float initDelay, IEnumerable<Renderer?> renderers, float startAlpha, float endAlpha, float speed, Action? done = null) =>
        AtSpeed(Opacities(renderers), startAlpha, endAlpha, speed, done, initDelay);

    public static void FadeCanvasGroupAtSpeed(CanvasGroup group, float startAlpha, float endAlpha, float speed, Action? done = null) =>
        AtSpeed([group.Opacity], startAlpha, endAlpha, speed, done);

    public static void FadeCanvasGroupAtSpeedAfterDelay(float initDelay, CanvasGroup group, float startAlpha, float endAlpha, float speed, Action? done = null) =>
        AtSpeed([group.Opacity], startAlpha, endAlpha, speed, done, initDelay);

    public static void FadeLineAtSpeed(Polyline line, float startAlpha, float endAlpha, float speed, Action? done = null) =>
        FadeRendererAtSpeed(line, startAlpha, endAlpha, speed, done);

    public static void FadeOutRendererAtSpeed(Renderer renderer, float speed, Action? done = null) =>
        AtSpeed([renderer.Opacity], null, 0, speed, done);

    // From where the target is.

    /// <summary>The fade as a value, to build other animations from.</summary>
    public static Animation FadeTo(Renderer renderer, float alpha, float speed) => done => AtSpeed([renderer.Opacity], null, alpha, speed, done);

    public static void FadeInRenderer(Renderer renderer, Action? done, float duration) =>
        OverDuration([renderer.Opacity], null, 1, duration, done);

    public static void FadeOutRenderer(Renderer renderer, Action? done, float duration) =>
        OverDuration([renderer.Opacity], null, 0, duration, done);

    /// <summary>Fades in the renderers from the one at an index on, each after the one before, forwards or backwards.</summary>
    public static void FadeInRenderersOneByOne(IReadOnlyList<Renderer> items, int i, Action? done, bool isFromStartToEnd, float duration) =>
        OneByOne(FadeInRenderer, items, i, done, isFromStartToEnd ? 1 : -1, duration);

    public static void FadeOutRenderersOneByOne(IReadOnlyList<Renderer> items, int i, Action? done, bool isFromStartToEnd, float duration) =>
        OneByOne(FadeOutRenderer, items, i, done, isFromStartToEnd ? 1 : -1, duration);

    private static void OneByOne(Action<Renderer, Action?, float> fade, IReadOnlyList<Renderer> items, int i, Action? done, int step, float duration)
    {
        if (i < 0 || i >= items.Count)
            done?.Invoke();
        else
            fade(items[i], () => OneByOne(fade, items, i + step, done, step, duration), duration);
    }

    private static IEnumerable<Opacity> Opacities(IEnumerable<Renderer?> renderers) => renderers.OfType<Renderer>().Select(renderer => renderer.Opacity);

    private static void OverDuration(IEnumerable<Opacity> parts, float? startAlpha, float endAlpha, float duration, Action? done) =>
        new Fade(parts, startAlpha, endAlpha).PlayOverDuration(duration, done);

    private static void AtSpeed(IEnumerable<Opacity> parts, float? startAlpha, float endAlpha, float speed, Action? done, float delay = 0) =>
        new Fade(parts, startAlpha, endAlpha) { Delay = delay }.PlayAtSpeed(speed, done);
}
