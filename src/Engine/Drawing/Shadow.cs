using SkiaSharp;

namespace Merovane.Engine;

/// <summary>What lies under a raised shape: the same shape lower, blurred or not.</summary>
public sealed record Shadow(float Drop, float Blur, Color Color)
{
    private readonly SKMaskFilter? blur = Blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Blur) : null;

    /// <summary>How far it is seen beyond the shape.</summary>
    internal float Reach => Drop + 3 * Blur;

    public void Draw(SKCanvas canvas, Box box, float radius)
    {
        var paint = Paints.Fill(Color);
        paint.MaskFilter = blur;
        canvas.DrawRoundRect(box.Moved(0, Drop).ToSkia(), radius, radius, paint);
        paint.MaskFilter = null;
    }
}
