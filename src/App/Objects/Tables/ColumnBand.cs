using SkiaSharp;

namespace Merovane.App;

/// <summary>Marks a column of a table below its heading. It has the table's size and place, and lies under the writing.</summary>
/// <param name="column">What is marked, without the heading.</param>
internal sealed class ColumnBand(Box column) : Renderer
{
    private const float Strength = 0.55f;

    public override Box Bounds => column;

    public override void Draw(SKCanvas canvas, float alpha)
    {
        canvas.Save();
        canvas.ClipRect(column.ToSkia());
        // With the round corners of the sheet, at its edge.
        canvas.DrawRoundRect(base.Bounds.ToSkia(), SheetGround.Radius, SheetGround.Radius, Paints.Fill(Palette.Look, Strength * alpha));
        canvas.Restore();
    }
}
