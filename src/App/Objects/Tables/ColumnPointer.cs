using SkiaSharp;

namespace Merovane.App;

/// <summary>A pointer above a column, which is marked as long as the pointer is seen.</summary>
/// <param name="sheet">The table around the pointer's tip.</param>
/// <param name="column">What is marked, without the heading.</param>
internal sealed class ColumnPointer(Box sheet, Box column) : PointerPill
{
    protected override Box Reach => sheet.Grown(60);

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Save();
        canvas.ClipRect(column.ToSkia());
        canvas.DrawRoundRect(sheet.ToSkia(), SheetGround.Radius, SheetGround.Radius, Paints.Fill(Palette.Look, 0.55f));
        canvas.Restore();
        base.Draw(canvas);
    }
}
