using SkiaSharp;

namespace Merovane.App;

/// <summary>The paper below a table: a strip for the headings, and lines between rows.</summary>
internal sealed class SheetGround(IReadOnlyList<SheetRow> rows) : Figure
{
    public const float Radius = 18;

    private const float RuleInset = 16;

    public override string Describe() => $"sheet {Size.X} × {Size.Y}";

    protected override void Draw(SKCanvas canvas)
    {
        var box = Bounds;
        Shadows.Lip.Draw(canvas, box, Radius);
        box.Draw(canvas, Radius, Paints.Fill(Palette.Paper));
        RoundBox.DrawField(canvas, box with { Height = rows[0].Height }, box, Radius, Paints.Fill(Palette.Shelf));
        var y = box.Y;
        foreach (var row in rows)
        {
            y += row.Height;
            if (row.HasRule)
                canvas.DrawLine(box.X + RuleInset, y, box.Right - RuleInset, y, Paints.Stroke(Palette.Rule, 1, 2));
        }
    }
}
