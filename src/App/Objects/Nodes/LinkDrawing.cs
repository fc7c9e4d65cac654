using SkiaSharp;

namespace Merovane.App;

/// <summary>Draws the parts of a link on its way.</summary>
internal readonly struct LinkDrawing(SKCanvas canvas, LinkWay way, bool hasArrow)
{
    private const float Casing = 3;
    private const float HeadLength = 22;
    private const float HeadWidth = 24;
    private const float BandHead = 36;
    private const float HeadGap = 2;
    private const float DotPitch = 12.7f;
    private const float DotRadius = 4;

    private float LineHead => hasArrow ? HeadWidth : 0;

    // A plain line begins a little behind the rim, or a hair of the board would be seen between them.
    private float First => way.FromRadius - 1;

    private float Last => MathF.Max(First, way.Length - way.ToRadius + (hasArrow ? -HeadGap : 1));

    public static Box BoundsOf(LinkWay way)
    {
        float left = MathF.Min(way.From.X, way.To.X), top = MathF.Min(way.From.Y, way.To.Y);
        return new(left, top, MathF.Abs(way.From.X - way.To.X), MathF.Abs(way.From.Y - way.To.Y));
    }

    /// <summary>The middle of what is seen of a line, without its head.</summary>
    public static Vector2 MiddleOf(LinkWay way, bool hasArrow) =>
        way.At((way.FromRadius + way.Length - way.ToRadius - (hasArrow ? HeadGap + HeadLength : 0)) / 2);

    public void DrawLine(float begin, float end, float width, Color color) => DrawArrow(At(begin), At(end), width, color, 0, LineHead);

    /// <summary>Draws the line as that of a considered edge, in a white casing.</summary>
    /// <param name="lit">How much of it, from its middle on.</param>
    public void DrawHighlight(float begin, float end, float width, float lit)
    {
        canvas.Save();
        if (lit < 1)
            ClipAround((begin + end) / 2, (end - begin) * lit);
        DrawArrow(At(begin), At(end), width, Palette.Paper, Casing, LineHead);
        DrawArrow(At(begin), At(end), width, Palette.Edge, 0, LineHead);
        canvas.Restore();
    }

    public void DrawDots(Color color)
    {
        for (var at = First + DotPitch; at < Last - DotRadius; at += DotPitch)
            canvas.DrawCircle(way.At(at).X, way.At(at).Y, DotRadius, Paints.Fill(color));
    }

    /// <summary>A band reaches well behind both nodes, so that the bands of a walk meet there.</summary>
    public void DrawBand(Band band, float covered)
    {
        float first = way.FromRadius / 2, last = way.Length - way.ToRadius / 2;
        var origin = first + (last - first) * band.Origin;
        var (from, to) = (origin + (first - origin) * covered, origin + (last - origin) * covered);
        Stroke(from, to, band.Width, band.Color);
    }

    /// <summary>The broad arrow that hides the line under it, in a white casing.</summary>
    public void DrawArrow(Band band, float covered)
    {
        DrawArrow(First, At(covered), band.Width, Palette.Paper, Casing, BandHead);
        DrawArrow(First, At(covered), band.Width, band.Color, 0, BandHead);
    }

    private void ClipAround(float middle, float length)
    {
        Vector2 from = way.At(At(middle - length / 2)), to = way.At(At(middle + length / 2));
        var side = (to - from) * (HeadWidth / (to - from).Length);
        using var path = new SKPathBuilder();
        path.MoveTo(from.X - side.Y, from.Y + side.X);
        path.LineTo(to.X - side.Y, to.Y + side.X);
        path.LineTo(to.X + side.Y, to.Y - side.X);
        path.LineTo(from.X + side.Y, from.Y - side.X);
        path.Close();
        using var strip = path.Detach();
        canvas.ClipPath(strip, antialias: true);
    }

    private float At(float share) => First + (Last - First) * share;

    /// <summary>Near its start the head is as short as the way behind it. It is one piece with its line, so that both can fade together.</summary>
    private void DrawArrow(float tail, float tip, float width, Color color, float casing, float headWidth)
    {
        var length = headWidth > 0 ? MathF.Min(HeadLength, tip - tail) : 0;
        if (length <= 0)
        {
            Stroke(tail, tip, width + 2 * casing, color);
            return;
        }
        Vector2 start = way.At(tail), neck = way.At(tip - length), end = way.At(tip);
        var forward = (way.To - way.From) * (1 / way.Length);
        var across = new Vector2(-forward.Y, forward.X);
        var (line, head) = (across * (width / 2), across * (headWidth / 2 * length / HeadLength));
        using var path = new SKPathBuilder();
        path.AddPoly([Point(start - line), Point(neck - line), Point(neck - head), Point(end), Point(neck + head), Point(neck + line), Point(start + line)], true);
        using var arrow = path.Detach();
        canvas.DrawPath(arrow, Paints.Fill(color));
        if (casing > 0)
            canvas.DrawPath(arrow, Paints.Stroke(color, 1, 2 * casing));

        static SKPoint Point(Vector2 at) => new(at.X, at.Y);
    }

    private void Stroke(float from, float to, float width, Color color)
    {
        Vector2 start = way.At(from), end = way.At(to);
        var paint = Paints.Stroke(color, 1, width);
        paint.StrokeCap = SKStrokeCap.Butt;
        canvas.DrawLine(start.X, start.Y, end.X, end.Y, paint);
        paint.StrokeCap = SKStrokeCap.Round;
    }
}
