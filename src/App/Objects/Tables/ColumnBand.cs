using SkiaSharp;

namespace Merovane.App;

/// <summary>Marks a column of a table below its heading. It has the table's size and place, and lies under the writing.</summary>
/// <param name="column">What is marked, without the heading.</param>
internal sealed class ColumnBand(Box column) : Renderer
{
    private const float Strength = 0.55f;

    public override Box Bounds => column;

    public override void Draw(SKCanvas canvas, float alpha) =>
        RoundBox.DrawField(canvas, column, base.Bounds, SheetGround.Radius, Paints.Fill(Palette.Look, Strength * alpha));
}
