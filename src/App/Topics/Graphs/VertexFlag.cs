using SkiaSharp;

namespace Merovane.App.Topics.Graphs;

/// <summary>Stands on the vertex in work, in whose middle its object lies.</summary>
public sealed class VertexFlag : Figure
{
    private const float Casing = 3;

    private static readonly SKPath Pole = SKPath.ParseSvgPathData("M-12-30V-88");
    private static readonly SKPath Cloth = SKPath.ParseSvgPathData("M-12-86h40l-9 13 9 13h-40z");

    public override Box Bounds => new(-18, -94, 52, 70);

    public override string Describe() => "visiting flag";

    protected override void Draw(SKCanvas canvas)
    {
        canvas.DrawPath(Pole, Paints.Stroke(Palette.Paper, 1, 5 + 2 * Casing));
        canvas.DrawPath(Cloth, Paints.Stroke(Palette.Paper, 1, 2 * Casing));
        canvas.DrawPath(Pole, Paints.Stroke(Palette.Ink, 1, 5));
        canvas.DrawPath(Cloth, Paints.Fill(Palette.Ink));
    }
}
