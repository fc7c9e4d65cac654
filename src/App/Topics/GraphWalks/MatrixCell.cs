using SkiaSharp;

namespace Merovane.App.Topics.GraphWalks;

/// <summary>A field of a matrix, or a letter beside it.</summary>
public sealed class MatrixCell : Figure
{
    private const float Radius = 8;
    private const float LineWidth = 4;
    private const float VisitedRadius = 17;
    private const float LightTime = 1 / 9f;
    private const float VisitTime = 1 / 3f;

    private float lit;
    private float visited;

    public MatrixCell() => Size = (44, 44);

    public required string Text { get; init; }

    /// <summary>A letter beside the matrix has no ground of its own.</summary>
    public bool IsLetter { get; init; }

    /// <summary>The colour of visited vertices.</summary>
    public Color VisitedColor { get; init; }

    public bool IsLit => lit > 0;

    public Animation Light(bool isOn) => this.Go(static at => ref at.lit, isOn ? 1 : 0, LightTime);

    /// <summary>Marks a 1 that leads to a visited vertex.</summary>
    public Animation Visit() => Text == "1" ? this.Go(static at => ref at.visited, 1, VisitTime) : Animations.Nothing;

    public override string Describe() => $"cell {Text}{(lit > 0 ? $" lit {lit:F2}" : "")}{(visited > 0 ? $" visited {visited:F2}" : "")}";

    protected override void Draw(SKCanvas canvas)
    {
        var box = IsLetter ? Bounds.Grown(-3) : Bounds;
        if (!IsLetter)
            box.Draw(canvas, Radius, Paints.Fill(Palette.Paper));
        if (lit > 0)
        {
            box.Draw(canvas, Radius, Paints.Fill(Palette.Look, lit));
            box.Draw(canvas, Radius, Paints.Stroke(Palette.Ink, lit, LineWidth));
        }
        if (visited > 0)
            canvas.DrawCircle(0, 0, VisitedRadius, Paints.Fill(VisitedColor, visited));
        var isZero = Text == "0";
        (isZero ? TextRoles.MatrixZero : TextRoles.Weight).Layout(Text).Draw(canvas, 0, 0, isZero ? Palette.Nothing : Palette.Ink);
    }
}
