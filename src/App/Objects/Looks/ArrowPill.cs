using SkiaSharp;

namespace Merovane.App;

/// <summary>An ink pill with an arrow that points to the left. Its tip lies on the object's own place.</summary>
public sealed class ArrowPill : Figure
{
    private const float ArrowLength = 46;

    private static readonly ArrowPen Pen = new(3, 22, 26.25f);

    private Pill pill = new("", TextRoles.Pointer);

    public string Text { get => pill.Text; set => this.Change(static at => ref at.pill, pill with { Text = value }); }

    public override Box Bounds => new(0, -pill.Height / 2, ArrowLength + pill.Width, pill.Height);

    public override string Describe() => $"arrow pill \"{Text}\"";

    protected override void Draw(SKCanvas canvas)
    {
        Pen.Draw(canvas, [(ArrowLength, 0), Vector2.Zero], 1, Palette.Paper);
        pill.Draw(canvas, (ArrowLength + pill.Width / 2, 0), Palette.Ink, Palette.Paper);
    }
}
