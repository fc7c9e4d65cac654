using SkiaSharp;

namespace Merovane.App;

/// <summary>Draws boxes that fall into fields, such as the heading of a sheet: only where a field lies in a corner of the whole it is round.</summary>
internal static class RoundBox
{
    /// <param name="isSoft">Blends the edges of the field where they fall between pixels.</param>
    public static void DrawField(SKCanvas canvas, Box field, Box whole, float radius, SKPaint paint, bool isSoft = false)
    {
        canvas.Save();
        canvas.ClipRect(field.ToSkia(), antialias: isSoft);
        whole.Draw(canvas, radius, paint);
        canvas.Restore();
    }
}
