namespace Merovane.App;

/// <summary>
/// Animates the interface. Every animation starts within its call; a newer one on the same target takes over,
/// and the completion of each runs exactly once. A speed of 1 changes a transparency by 0.05 in a tick.
/// </summary>
public static class Tweens
{
    public static void FadeCanvasGroupOverDuration(CanvasGroup group, float startAlpha, float endAlpha, float duration, Action? done = null) =>
        new Fade([group.Opacity], startAlpha, endAlpha).PlayOverDuration(duration, done);

    public static void FadeCanvasGroupAtSpeed(CanvasGroup group, float startAlpha, float endAlpha, float speed, Action? done = null) =>
        new Fade([group.Opacity], startAlpha, endAlpha).PlayAtSpeed(speed, done);

    public static void FadeRendererAtSpeed(Renderer renderer, float startAlpha, float endAlpha, float speed, Action? done = null) =>
        new Fade([renderer.Opacity], startAlpha, endAlpha).PlayAtSpeed(speed, done);

    /// <summary>Fades a look out from where it is.</summary>
    public static void FadeOutRendererAtSpeed(Renderer renderer, float speed, Action? done = null) =>
        new Fade([renderer.Opacity], null, 0).PlayAtSpeed(speed, done);

    /// <summary>Blends the colour from the one that is seen; without a duration it is there at once.</summary>
    public static void TintSpriteOverDuration(Renderer sprite, Color color, float duration, Action? done = null) =>
        sprite.TintTo(color, duration)(() => done?.Invoke());

    /// <summary>Gives a number on its way from start to end once a tick, as long as the host is seen.</summary>
    public static void CountFloatOverDuration(SceneObject host, float start, float end, float duration, Action<float> callback, Action? done = null) =>
        new Motion(host)
        {
            Ticks = duration / World.TickTime,
            Change = share => callback(share < 1 ? start + (end - start) * share : end),
            Done = done,
        }.Play();
}
