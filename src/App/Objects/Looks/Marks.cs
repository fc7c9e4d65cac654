using SkiaSharp;

namespace Merovane.App;

/// <summary>The small signs that say a second time what a colour says.</summary>
internal static class Marks
{
    // Both are drawn on a field of 64, like the icons, but stronger: they are shown at a third of its size.
    private static readonly SKPath Check = SKPath.ParseSvgPathData("M-21 2l14 14 28-31");
    private static readonly SKPath Warning = SKPath.ParseSvgPathData(
        "M-3-19.500a3.500 3.500 0 0 1 6 0l20 35a3.500 3.500 0 0 1-3 5.500H-20a3.500 3.500 0 0 1-3-5.500zM0-6v11M0 13v.1");

    private static readonly SKPath Cross = SKPath.ParseSvgPathData("M-16-16l32 32M16-16l-32 32");

    public static void DrawCheck(SKCanvas canvas, Vector2 middle, float size, Color color, float width) =>
        Draw(canvas, Check, middle, size, Paints.Stroke(color, 1, width));

    public static void DrawWarning(SKCanvas canvas, Vector2 middle, float size, Color color, float width) =>
        Draw(canvas, Warning, middle, size, Paints.Stroke(color, 1, width));

    public static void DrawCross(SKCanvas canvas, Vector2 middle, float size, Color color, float width) =>
        Draw(canvas, Cross, middle, size, Paints.Stroke(color, 1, width));

    private static void Draw(SKCanvas canvas, SKPath path, Vector2 middle, float size, SKPaint paint)
    {
        canvas.Save();
        canvas.Translate(middle.X, middle.Y);
        canvas.Scale(size / 64);
        canvas.DrawPath(path, paint);
        canvas.Restore();
    }
}
