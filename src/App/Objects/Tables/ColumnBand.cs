using SkiaSharp;

namespace Merovane.App;

/// <summary>Marks a column of a table below its heading. It lies under the writing.</summary>
/// <param name="sheet">The table around the object.</param>
/// <param name="column">What is marked, without the heading.</param>
internal sealed class ColumnBand(Box sheet, Box column) : Renderer
{
    private const float Strength = 0.55f;

    public override Box Bounds => column;

    public override void Draw(SKCanvas canvas, float alpha)
    {
        canvas.Save();
        canvas.ClipRect(column.ToSkia());
        canvas.DrawRoundRect(sheet.ToSkia(), SheetGround.Radius, SheetGround.Radius, Paints.Fill(Palette.Look, Strength * alpha));
        canvas.Restore();
    }
}
