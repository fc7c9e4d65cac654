using SkiaSharp;

namespace Merovane.App.Topics.SearchTrees;

/// <summary>A bent arrow over a node that says which way it will turn.</summary>
public sealed class RotationArrow : Figure
{
    // From the middle of the line to the node, and to a letter on it.
    private const float Gap = 16;
    private const float LetterGap = 9;

    // Half of the way around the node, in degrees from the top.
    private const float HalfWay = 75;

    // Behind all nodes with their letters, and in front of the lines.
    private const float Depth = 0.05f;

    // Around smaller nodes everything is thinner.
    private const float SmallRadius = 45;

    private float radius;
    private bool isLeft;

    public override Box Bounds => new Box(0, 0, 0, 0).Grown(radius + Pen.HeadWidth);

    private ArrowPen Pen => radius < SmallRadius ? new(5, 16, 20) : new(7, 22, 26);

    private float Casing => radius < SmallRadius ? 4 : 6;

    /// <summary>Stands over a node and points down on one side of it.</summary>
    public void Point(Node node, bool toLeft, Color color)
    {
        Position = node.Position.WithZ(Depth);
        Color = color;
        this.Change(static at => ref at.radius, node.Scale.X * node.Size.X / 2 + Gap);
        // A letter would hide the head. What says that a node is out of balance goes as the arrow comes.
        if (node is { MarkRoom: { } letter, Look.Badge: Badge.None })
            this.Change(static at => ref at.radius, letter.Middle.Length + letter.Height / 2 + LetterGap);
        this.Change(static at => ref at.isLeft, toLeft);
    }

    public override string Describe() => $"arrow {(isLeft ? "left" : "right")} {radius:F1}";

    protected override void Draw(SKCanvas canvas)
    {
        using var builder = new SKPathBuilder();
        builder.AddArc(new(-radius, -radius, radius, radius), -90 - HalfWay, 2 * HalfWay);
        using var way = builder.Detach();
        using var measure = new SKPathMeasure(way);
        canvas.Save();
        if (isLeft)
            canvas.Scale(-1, 1);
        Pen.Draw(canvas, measure, measure.Length, Palette.Paper, Casing);
        Pen.Draw(canvas, measure, measure.Length, Color);
        canvas.Restore();
    }
}
