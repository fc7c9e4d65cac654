using System.Numerics;
using SkiaSharp;

namespace Merovane.Engine;

/// <summary>A line through points of the scene, in world units, with a width and a colour at each end.</summary>
public class Polyline : Renderer
{
    private Vector3[] points = [default, default];
    private float startWidth = 0.1f;
    private float endWidth = 0.1f;
    private Color startColor = Color.White;
    private Color endColor = Color.White;

    /// <summary>The number of points; new ones repeat the last.</summary>
    public int Count
    {
        get => points.Length;
        set
        {
            var last = points.Length > 0 ? points[^1] : default;
            this.Change(static at => ref at.points, [.. points.Take(value), .. Enumerable.Repeat(last, Math.Max(0, value - points.Length))]);
        }
    }

    public float StartWidth { get => startWidth; set => this.Change(static at => ref at.startWidth, value); }
    public float EndWidth { get => endWidth; set => this.Change(static at => ref at.endWidth, value); }
    public Color StartColor { get => startColor; set => this.Change(static at => ref at.startColor, value); }
    public Color EndColor { get => endColor; set => this.Change(static at => ref at.endColor, value); }

    /// <summary>A rim of this colour around the line keeps coloured lines readable on the board.</summary>
    public Color Casing { get; init; } = Color.Transparent;

    public float CasingWidth { get; init; }

    /// <summary>Whether the points move with the line's object or stand on the scene.</summary>
    public bool FollowsObject { get; init; }

    /// <summary>Round ends; an arrow head has none.</summary>
    public bool HasRoundEnds { get; init; } = true;

    public Vector3 this[int index]
    {
        get => points[index];
        set
        {
            if (points[index] == value)
                return;
            Vector3[] next = [.. points];
            next[index] = value;
            this.Change(static at => ref at.points, next);
        }
    }

    public override Box Bounds
    {
        get
        {
            if (points.Length == 0)
                return default;
            var half = MathF.Max(startWidth, endWidth) * Stage.UnitsPerWorldUnit / 2 + CasingWidth;
            float left = points.Min(point => point.X), right = points.Max(point => point.X);
            float top = points.Max(point => point.Y), bottom = points.Min(point => point.Y);
            return new Box(left * Stage.UnitsPerWorldUnit, -top * Stage.UnitsPerWorldUnit,
                (right - left) * Stage.UnitsPerWorldUnit, (top - bottom) * Stage.UnitsPerWorldUnit).Grown(half);
        }
    }

    protected internal override float DrawnDepth => base.DrawnDepth + (points.Length > 0 ? points[0].Z : 0);

    internal override Matrix3x2 StageMatrix =>
        FollowsObject || Object.IsInterface ? base.StageMatrix : Stage.FromWorld(Matrix3x2.Identity);

    public override void Draw(SKCanvas canvas, float alpha)
    {
        if (points.Length < 2 || (startColor.A <= 0 && endColor.A <= 0))
            return;
        if (CasingWidth > 0)
            DrawLine(canvas, Casing.Faded(startColor.A), alpha, 2 * CasingWidth);
        DrawLine(canvas, startColor, alpha, 0);
    }

    public override string Describe() =>
        $"{startColor} {endColor} {string.Join(' ', points.Select(point => $"({point.X:F2} {point.Y:F2})"))}";

    private void DrawLine(SKCanvas canvas, Color color, float alpha, float extra)
    {
        const float unit = Stage.UnitsPerWorldUnit;
        float start = startWidth * unit + extra, end = endWidth * unit + extra;
        if (start != end)
        {
            DrawWedge(canvas, Paints.Fill(color, alpha), start / 2, end / 2);
            return;
        }
        var paint = Paints.Stroke(color, alpha, start);
        paint.StrokeCap = HasRoundEnds ? SKStrokeCap.Round : SKStrokeCap.Butt;
        // Nearly all lines are straight, and need no path.
        if (points.Length == 2)
            canvas.DrawLine(points[0].X * unit, -points[0].Y * unit, points[1].X * unit, -points[1].Y * unit, paint);
        else
            DrawCurve(canvas, paint);
        paint.StrokeCap = SKStrokeCap.Round;
    }

    private void DrawCurve(SKCanvas canvas, SKPaint paint)
    {
        const float unit = Stage.UnitsPerWorldUnit;
        using var path = new SKPathBuilder();
        path.MoveTo(points[0].X * unit, -points[0].Y * unit);
        for (var i = 1; i < points.Length; i++)
            path.LineTo(points[i].X * unit, -points[i].Y * unit);
        using var line = path.Detach();
        canvas.DrawPath(line, paint);
    }

    /// <summary>A line that narrows from its first to its last point, as the head of an arrow does.</summary>
    private void DrawWedge(SKCanvas canvas, SKPaint paint, float start, float end)
    {
        const float unit = Stage.UnitsPerWorldUnit;
        var from = new System.Numerics.Vector2(points[0].X, -points[0].Y) * unit;
        var to = new System.Numerics.Vector2(points[^1].X, -points[^1].Y) * unit;
        var along = to - from;
        if (along.LengthSquared() < 1e-6f)
            return;
        var across = System.Numerics.Vector2.Normalize(new(-along.Y, along.X));
        using var path = new SKPathBuilder();
        path.MoveTo(Skia(from + across * start));
        path.LineTo(Skia(to + across * end));
        path.LineTo(Skia(to - across * end));
        path.LineTo(Skia(from - across * start));
        path.Close();
        using var wedge = path.Detach();
        canvas.DrawPath(wedge, paint);
    }

    private static SKPoint Skia(System.Numerics.Vector2 point) => new(point.X, point.Y);
}
