using SkiaSharp;

namespace Merovane.App;

/// <summary>Draws a curve as far as it has been reached, with an arrow head at its tip if the head has a size.</summary>
internal readonly record struct ArrowPen(float Width, float HeadLength, float HeadWidth)
{
    // The head points where the last stretch of the curve leads.
    private const float LastStretch = 10;

    private const float CornerRadius = 12;

    /// <summary>Draws a share of the way along these points, which bends round at the corners.</summary>
    public void Draw(SKCanvas canvas, IReadOnlyList<Vector2> points, float share, Color color)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(points[0].X, points[0].Y);
        for (var i = 1; i < points.Count - 1; i++)
            builder.ArcTo(new(points[i].X, points[i].Y), new(points[i + 1].X, points[i + 1].Y), CornerRadius);
        builder.LineTo(points[^1].X, points[^1].Y);
        using var way = builder.Detach();
        using var measure = new SKPathMeasure(way);
        Draw(canvas, measure, share * measure.Length, color);
    }

    /// <param name="casing">How much wider everything is drawn; the same in white below it keeps a colour readable on the board.</param>
    public void Draw(SKCanvas canvas, SKPathMeasure curve, float reached, Color color, float casing = 0)
    {
        // Not even the dot of its round end is seen of a curve that has yet to begin.
        if (reached <= 0)
            return;
        // Near its beginning an arrow has a small head.
        var length = MathF.Min(HeadLength, reached);
        // One path for both, so that they fade together.
        using var arrow = new SKPathBuilder();
        AddLine(arrow, curve, reached, length);
        if (length > 0)
            AddHead(arrow, curve, reached, length);
        using var shape = arrow.Detach();
        canvas.DrawPath(shape, Paints.Fill(color));
        if (casing > 0)
            canvas.DrawPath(shape, Paints.Stroke(color, 1, casing));
    }

    private void AddLine(SKPathBuilder arrow, SKPathMeasure curve, float reached, float head)
    {
        using var part = new SKPathBuilder();
        // The line ends within the head, or its round end would stick out in front.
        if (!curve.GetSegment(0, reached - 0.75f * head, part, true))
            return;
        using var line = part.Detach();
        using var outline = Paints.Stroke(Color.Black, 1, Width).GetFillPath(line, 4);
        arrow.AddPath(outline);
    }

    private void AddHead(SKPathBuilder arrow, SKPathMeasure curve, float reached, float length)
    {
        SKPoint tip = curve.GetPosition(reached), before = curve.GetPosition(MathF.Max(0, reached - LastStretch));
        var way = tip - before;
        way = way.Length > 0 ? new SKPoint(way.X / way.Length, way.Y / way.Length) : new SKPoint(1, 0);
        var back = new SKPoint(tip.X - way.X * length, tip.Y - way.Y * length);
        var half = HeadWidth / 2 * length / HeadLength;
        arrow.AddPoly([tip, new(back.X - way.Y * half, back.Y + way.X * half), new(back.X + way.Y * half, back.Y - way.X * half)], true);
    }
}
