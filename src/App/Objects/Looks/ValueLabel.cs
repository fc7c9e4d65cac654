using SkiaSharp;

namespace Merovane.App;

/// <summary>
/// A value that lies on a cell or a node and can leave it. When both have faded its ink is kept stronger,
/// as if they were still one picture.
/// </summary>
public sealed class ValueLabel : Label
{
    public ValueLabel()
    {
        Style = TextRoles.CellValue;
        Color = Palette.Ink;
    }

    public override void Draw(SKCanvas canvas, float alpha) => base.Draw(canvas, 1 - (1 - alpha) * (1 - alpha));
}
