namespace Merovane.App;

/// <summary>
/// Sets and animates what is seen of things. Every animation starts within its call and needs no host;
/// a newer one on the same target takes over, and the completion of each runs exactly once.
/// </summary>
public static partial class Tweens
{
    /// <summary>Ignores a missing target and a value that is no transparency.</summary>
    public static void SetRendererAlpha(Renderer? renderer, float alpha)
    {
        if (renderer is not null && IsAlpha(alpha))
            renderer.Alpha = alpha;
    }

    public static void SetCanvasGroupAlpha(CanvasGroup group, float alpha)
    {
        if (IsAlpha(alpha))
            group.Alpha = alpha;
    }

    public static void SetImageAlpha(Renderer? image, float alpha) => SetRendererAlpha(image, alpha);

    public static void SetImageAlphaRaw(Renderer image, float alpha) => image.Alpha = alpha;

    public static void SetLineAlpha(Polyline line, float alpha) => line.Alpha = alpha;

    public static void ShowLine(Polyline line) => SetLineAlpha(line, 1);

    public static void HideLine(Polyline line) => SetLineAlpha(line, 0);

    public static float GetRendererAlpha(Renderer renderer) => renderer.Alpha;

    public static float GetCanvasGroupAlpha(CanvasGroup group) => group.Alpha;

    private static bool IsAlpha(float value) => value is >= 0 and <= 1;
}
