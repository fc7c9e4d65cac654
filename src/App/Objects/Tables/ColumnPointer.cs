using SkiaSharp;

namespace Merovane.App;

/// <summary>A pointer above a column, which can be marked as long as the pointer is seen.</summary>
/// <param name="sheet">The table around the pointer's tip.</param>
/// <param name="column">What is marked, without the heading.</param>
internal sealed class ColumnPointer(Box sheet, Box column) : PointerPill
{
    private const float Strength = 0.55f;

    private float marked;

    protected override Box Reach => column.Around(base.Reach);

    protected override Box FadingRoom => base.Reach;

    public Animation Mark(bool isOn, float seconds) => this.Go(static at => ref at.marked, isOn ? 1 : 0, seconds);

    public override string Describe() => $"{base.Describe()}{(marked > 0 ? $" marked {marked:F2}" : "")}";

    public override void Draw(SKCanvas canvas, float alpha)
    {
        canvas.Save();
        canvas.ClipRect(column.ToSkia());
        canvas.DrawRoundRect(sheet.ToSkia(), SheetGround.Radius, SheetGround.Radius, Paints.Fill(Palette.Look, Strength * marked * alpha));
        canvas.Restore();
        base.Draw(canvas, alpha);
    }
}
