using SkiaSharp;

namespace Merovane.App.Topics.SearchTrees;

/// <summary>A bent arrow over a node that says which way it will turn.</summary>
public sealed class RotationArrow : Figure
{
    private const float Gap = 16;
    private const float LineWidth = 7;
    private const float Casing = 3;
    private const float HeadLength = 22;
    private const float HeadWidth = 26;

    // Half of the way around the node, in degrees from the top.
    private const float HalfWay = 75;

    private float radius;
    private bool isLeft;

    public override Box Bounds => new Box(0, 0, 0, 0).Grown(radius + HeadWidth);

    /// <summary>Stands over a node and points down on one side of it.</summary>
    public void Point(Node node, bool toLeft, Color color)
    {
        Position = node.Position.WithZ(-0.6f);
        Color = color;
        this.Change(static at => ref at.radius, node.Scale.X * node.Size.X / 2 + Gap);
        this.Change(static at => ref at.isLeft, toLeft);
    }

    public override string Describe() => $"arrow {(isLeft ? "left" : "right")} {radius:F1}";

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Save();
        if (isLeft)
            canvas.Scale(-1, 1);
        // The arc ends where the head begins, which points straight on from there.
        var headAngle = HeadLength / radius * 180 / MathF.PI;
        using var head = CreateHead(HalfWay - headAngle);
        var arc = new SKRect(-radius, -radius, radius, radius);
        Draw(Palette.Paper, LineWidth + 2 * Casing, Casing);
        Draw(Color, LineWidth, 0);
        canvas.Restore();

        void Draw(Color color, float width, float outline)
        {
            canvas.DrawArc(arc, -90 - HalfWay, 2 * HalfWay - headAngle, false, Paints.Stroke(color, 1, width));
            canvas.DrawPath(head, Paints.Fill(color));
            if (outline > 0)
                canvas.DrawPath(head, Paints.Stroke(color, 1, 2 * outline));
        }
    }

    private SKPath CreateHead(float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        Vector2 outward = (sin, -cos), onward = (cos, sin);
        var start = outward * radius;
        using var path = new SKPathBuilder();
        foreach (var (i, corner) in new[] { start + outward * (HeadWidth / 2), start - outward * (HeadWidth / 2), start + onward * HeadLength }.Index())
            if (i == 0)
                path.MoveTo(corner.X, corner.Y);
            else
                path.LineTo(corner.X, corner.Y);
        path.Close();
        return path.Detach();
    }
}
