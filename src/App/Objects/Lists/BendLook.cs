using SkiaSharp;

namespace Merovane.App;

/// <summary>Draws the beginning of a curve, as far as it has been reached, with an arrow head at its tip.</summary>
internal static class BendLook
{
    private const float Width = 3;
    private const float HighlightWidth = 3.75f;
    private const float Casing = 5;
    private const float HeadLength = 22;

    // The head points where the last stretch of the curve leads.
    private const float LastStretch = 10;

    private static readonly SKPath Head = SKPath.ParseSvgPathData("M0 0L-22 13.125V-13.125z");

    public static void Draw(SKCanvas canvas, SKPathMeasure curve, float reached) => DrawArrow(canvas, curve, reached, Palette.Paper, Width);

    /// <summary>A coloured line is seen on the board only with white around it.</summary>
    public static void DrawHighlight(SKCanvas canvas, SKPathMeasure curve, float reached)
    {
        DrawArrow(canvas, curve, reached, Palette.Paper, HighlightWidth, Casing);
        DrawArrow(canvas, curve, reached, Palette.Link, HighlightWidth);
    }

    private static void DrawArrow(SKCanvas canvas, SKPathMeasure curve, float reached, Color color, float width, float casing = 0)
    {
        // A short arrow has a small head.
        var scale = MathF.Min(1, reached / HeadLength);
        using var line = new SKPathBuilder();
        curve.GetSegment(0, reached - 0.75f * HeadLength * scale, line, true);
        using var path = line.Detach();
        canvas.DrawPath(path, Paints.Stroke(color, 1, width + casing));

        var (tip, before) = (curve.GetPosition(reached), curve.GetPosition(MathF.Max(0, reached - LastStretch)));
        canvas.Save();
        canvas.Translate(tip);
        canvas.RotateRadians(MathF.Atan2(tip.Y - before.Y, tip.X - before.X));
        canvas.Scale(scale);
        canvas.DrawPath(Head, Paints.Fill(color));
        if (casing > 0)
            canvas.DrawPath(Head, Paints.Stroke(color, 1, casing));
        canvas.Restore();
    }
}
