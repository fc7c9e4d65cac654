using SkiaSharp;

namespace Merovane.App.Topics.SearchTrees;

/// <summary>A bent arrow over a node that says which way it will turn.</summary>
public sealed class RotationArrow : Figure
{
    // From the middle of the line to the node, and from the tip to a letter on it.
    private const float Gap = 16;
    private const float LetterGap = 4;

    // Half of the way around the node, in degrees from the top, and how far down it begins at the most.
    private const float HalfWay = 75;
    private const float LowestStart = 105;

    // Behind all nodes with their letters, and in front of the lines.
    private const float Depth = 0.05f;

    // Around smaller nodes everything is thinner.
    private const float SmallRadius = 45;

    private float radius;
    private float end = HalfWay;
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
        this.Change(static at => ref at.isLeft, toLeft);
        // What says that a node is out of balance goes as the arrow comes.
        this.Change(static at => ref at.end, node is { MarkRoom: { } letter, Look.Badge: Badge.None } && letter.Middle.X < 0 == toLeft ? FindEndBefore(letter) : HalfWay);
    }

    public override string Describe() => $"arrow {(isLeft ? "left" : "right")} {radius:F1} to {end:F0}°";

    protected override void Draw(SKCanvas canvas)
    {
        using var builder = new SKPathBuilder();
        var start = MathF.Max(end - 2 * HalfWay, -LowestStart);
        builder.AddArc(new(-radius, -radius, radius, radius), start - 90, end - start);
        using var way = builder.Detach();
        using var measure = new SKPathMeasure(way);
        canvas.Save();
        if (isLeft)
            canvas.Scale(-1, 1);
        // On the white lines behind it a white arrow needs another rim.
        Pen.Draw(canvas, measure, measure.Length, Color == Palette.Paper ? Palette.Board : Palette.Paper, Casing);
        Pen.Draw(canvas, measure, measure.Length, Color);
        canvas.Restore();
    }

    /// <summary>A letter would hide the head, so the tip ends where the arc comes near to it.</summary>
    private float FindEndBefore(Box letter)
    {
        var (distance, free) = (letter.Middle.Length, letter.Height / 2 + LetterGap);
        var between = MathF.Acos((radius * radius + distance * distance - free * free) / (2 * radius * distance));
        return (MathF.Atan2(MathF.Abs(letter.Middle.X), -letter.Middle.Y) - between) * 180 / MathF.PI;
    }
}
