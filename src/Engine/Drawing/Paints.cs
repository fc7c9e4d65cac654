using SkiaSharp;

namespace Merovane.Engine;

/// <summary>The paints that looks share, so that drawing makes no garbage.</summary>
public static class Paints
{
    [ThreadStatic]
    private static SKPaint? fill;

    [ThreadStatic]
    private static SKPaint? stroke;

    [ThreadStatic]
    private static SKPaint? layer;

    public static SKPaint Fill(Color color, float alpha = 1)
    {
        fill ??= new SKPaint { IsAntialias = true };
        fill.Color = color.Faded(alpha).ToSkia();
        return fill;
    }

    public static SKPaint Stroke(Color color, float alpha, float width, SKStrokeCap cap = SKStrokeCap.Round)
    {
        stroke ??= new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeJoin = SKStrokeJoin.Round };
        stroke.Color = color.Faded(alpha).ToSkia();
        stroke.StrokeWidth = width;
        stroke.StrokeCap = cap;
        return stroke;
    }

    public static SKPaint Layer(float alpha)
    {
        layer ??= new SKPaint();
        layer.Color = Color.White.Faded(alpha).ToSkia();
        return layer;
    }
}
