using SkiaSharp;

namespace Merovane.App.Topics.StackLesson;

/// <summary>Lies under the sign that is being read, with a tip that points at it from below.</summary>
internal sealed class ReadingMark : Figure
{
    private static readonly SKPath Tip = SKPath.ParseSvgPathData("M-13 76L0 60L13 76z");

    public override Box Bounds => new(-26, -36, 52, 114);

    public override string Describe() => "reading mark";

    protected override void Draw(SKCanvas canvas)
    {
        canvas.DrawRoundRect(-26, -36, 52, 72, 12, 12, Paints.Fill(Palette.Look));
        canvas.DrawPath(Tip, Paints.Fill(Palette.Ink));
        canvas.DrawPath(Tip, Paints.Stroke(Palette.Ink, 1, 3));
    }
}
