using SkiaSharp;

namespace Merovane.Engine;

/// <summary>What lies under a raised shape: the same shape lower, blurred or not.</summary>
public sealed record Shadow(float Drop, float Blur, Color Color)
{
    private readonly SKMaskFilter? blur = Blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Blur) : null;

    /// <summary>How far it is seen beyond the shape.</summary>
    internal float Reach => Drop + 3 * Blur;

    /// <param name="isCovered">The shape over it hides what lies under it.</param>
    /// <param name="alpha">How much is left of a fading shape. Nothing of the shadow is seen through it.</param>
    public void Draw(SKCanvas canvas, Box box, float radius, bool isCovered = true, float alpha = 1)
    {
        var paint = Paints.Fill(Color, alpha);
        paint.MaskFilter = blur;
        canvas.Save();
        if (isCovered && blur is not null)
            canvas.ClipRect(box.Grown(-radius / 2).ToSkia(), SKClipOperation.Difference);
        // Only a rim is seen, and see-through colours take their time. Where an opaque one began, the soft edge of the shape would have a notch.
        else if (isCovered && Color.A < 1)
            canvas.ClipRect((box with { Y = box.Bottom - radius, Height = radius + Drop }).Grown(1).ToSkia());
        if (alpha < 1)
        {
            using var shape = new SKRoundRect(box.ToSkia(), radius);
            canvas.ClipRoundRect(shape, SKClipOperation.Difference, antialias: true);
        }
        box.Moved(0, Drop).Draw(canvas, radius, paint);
        canvas.Restore();
        paint.MaskFilter = null;
    }
}
