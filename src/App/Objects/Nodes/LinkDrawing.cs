using SkiaSharp;

namespace Merovane.App;

/// <summary>Draws the parts of a link on its way.</summary>
internal readonly struct LinkDrawing(SKCanvas canvas, LinkWay way, bool hasArrow)
{
    private const float Casing = 3;
    private const float HeadGap = 2;
    private const float DotPitch = 12.7f;
    private const float DotRadius = 4;
    private const int LeastDots = 3;

    // That of two digits.
    private const float WeightLength = 46;

    private static readonly ArrowHead PlainHead = new(22, 24);
    private static readonly ArrowHead BandHead = new(22, 36);

    private ArrowHead LineHead => hasArrow ? PlainHead : default;

    // A plain line begins a little behind the rim, or a hair of the board would be seen between them.
    private float First => way.FromRadius - 1;

    private float Last => MathF.Max(First, way.Length - way.ToRadius + (hasArrow ? -HeadGap : 1));

    public static Box BoundsOf(LinkWay way)
    {
        float left = MathF.Min(way.From.X, way.To.X), top = MathF.Min(way.From.Y, way.To.Y);
        return new(left, top, MathF.Abs(way.From.X - way.To.X), MathF.Abs(way.From.Y - way.To.Y));
    }

    /// <summary>The middle of what is seen of a line, without its head as far as there is room for that beside a weight.</summary>
    public static Vector2 MiddleOf(LinkWay way, bool hasArrow)
    {
        var seen = way.Length - way.FromRadius - way.ToRadius;
        var head = hasArrow ? Math.Clamp(seen - WeightLength, 0, HeadGap + PlainHead.Length) : 0;
        return way.At(way.FromRadius + (seen - head) / 2);
    }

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

    /// <summary>A short line has dots enough to be seen as one.</summary>
    public void DrawDots(Color color)
    {
        var count = Math.Max(LeastDots, (int)((Last - First) / DotPitch));
        var pitch = (Last - First) / count;
        for (var i = 0; i < count; i++)
        {
            var dot = way.At(First + (i + 0.5f) * pitch);
            canvas.DrawCircle(dot.X, dot.Y, MathF.Min(DotRadius, pitch / 3), Paints.Fill(color));
        }
    }

    /// <summary>A band reaches well behind both nodes, so that bands meet there.</summary>
    public void DrawBand(Band band, float covered)
    {
        float first = way.FromRadius / 2, last = way.Length - way.ToRadius / 2;
        var (middle, reach) = ((first + last) / 2, (last - first) / 2 * covered);
        Stroke(middle - reach, middle + reach, band.Width, band.Color);
    }

    /// <summary>The broad arrow that hides the line under it, in a white casing.</summary>
    public void DrawArrow(Band band, float covered)
    {
        DrawArrow(First, At(covered), band.Width, Palette.Paper, Casing, BandHead);
        DrawArrow(First, At(covered), band.Width, band.Color, 0, BandHead);
    }

    /// <summary>Only a head, in front of a broad line that ends where this one begins. The white casing is open there.</summary>
    public void DrawHead(ArrowHead head, float width, Color color)
    {
        DrawArrow(0, head.Length, 0, Palette.Paper, Casing, head);
        DrawArrow(-Casing, head.Length, width, color, 0, head);
    }

    private void Stroke(float from, float to, float width, Color color)
    {
        Vector2 start = way.At(from), end = way.At(to);
        canvas.DrawLine(start.X, start.Y, end.X, end.Y, Paints.Stroke(color, 1, width, SKStrokeCap.Butt));
    }

    private void ClipAround(float middle, float length)
    {
        Vector2 from = way.At(At(middle - length / 2)), to = way.At(At(middle + length / 2));
        var side = (to - from) * (PlainHead.Width / (to - from).Length);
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
    private void DrawArrow(float tail, float tip, float width, Color color, float casing, ArrowHead head)
    {
        var length = MathF.Min(head.Length, tip - tail);
        if (length <= 0)
        {
            Stroke(tail, tip, width + 2 * casing, color);
            return;
        }
        Vector2 start = way.At(tail), neck = way.At(tip - length), end = way.At(tip);
        var forward = (way.To - way.From) * (1 / way.Length);
        var across = new Vector2(-forward.Y, forward.X);
        var (line, side) = (across * (width / 2), across * (head.Width / 2 * length / head.Length));
        using var path = new SKPathBuilder();
        path.AddPoly([Point(start - line), Point(neck - line), Point(neck - side), Point(end), Point(neck + side), Point(neck + line), Point(start + line)], true);
        using var arrow = path.Detach();
        canvas.DrawPath(arrow, Paints.Fill(color));
        if (casing > 0)
            canvas.DrawPath(arrow, Paints.Stroke(color, 1, 2 * casing));

        static SKPoint Point(Vector2 at) => new(at.X, at.Y);
    }
}
