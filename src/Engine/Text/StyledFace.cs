using SkiaSharp;

namespace Merovane.Engine;

/// <summary>A font face, made bold or slanted by drawing where its family has no face for that.</summary>
internal readonly record struct StyledFace(FontFace Face, bool IsEmboldened, bool IsSlanted)
{
    /// <summary>Unhinted and placed between the pixels, so text is as sharp in motion and at any scale as at rest.</summary>
    public SKFont ToSkia(float size) => new(Face.Typeface, size)
    {
        Edging = SKFontEdging.Antialias,
        Hinting = SKFontHinting.None,
        Subpixel = true,
        LinearMetrics = true,
        BaselineSnap = false,
        Embolden = IsEmboldened,
        SkewX = IsSlanted ? -0.2f : 0
    };
}
