using SkiaSharp;

namespace Merovane.App;

/// <summary>An ink pill with an arrow that points to the left. Its tip lies on the object's own place.</summary>
public sealed class ArrowPill : Figure
{
    private const float ArrowLength = 46;
    private const float HeadLength = 22;
    private const float HeadWidth = 26.25f;

    private Pill pill = new("", TextRoles.Pointer);

    public string Text { get => pill.Text; set => this.Change(static at => ref at.pill, pill with { Text = value }); }

    public override Box Bounds => new(0, -pill.Height / 2, ArrowLength + pill.Width, pill.Height);

    public override string Describe() => $"arrow pill \"{Text}\"";

    protected override void Draw(SKCanvas canvas)
    {
        canvas.DrawLine(HeadLength, 0, ArrowLength, 0, Paints.Stroke(Palette.Paper, 1, 3));
        using var path = new SKPathBuilder();
        path.AddPoly([new(0, 0), new(HeadLength, -HeadWidth / 2), new(HeadLength, HeadWidth / 2)], close: true);
        using var head = path.Detach();
        canvas.DrawPath(head, Paints.Fill(Palette.Paper));
        pill.Draw(canvas, (ArrowLength + pill.Width / 2, 0), Palette.Ink, Palette.Paper);
    }
}
