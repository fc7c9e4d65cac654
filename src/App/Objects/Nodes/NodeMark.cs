using SkiaSharp;

namespace Merovane.App;

/// <summary>A letter or a small number on a disc of its own, as a node carries it on its rim.</summary>
internal sealed record NodeMark(string Text, Color Color)
{
    public const float Radius = 16.5f;

    private const float RimWidth = 3;

    public void Draw(SKCanvas canvas, Vector2 middle, float scale)
    {
        canvas.Save();
        canvas.Translate(middle.X, middle.Y);
        canvas.Scale(scale);
        canvas.DrawCircle(0, 0, Radius, Paints.Fill(Palette.Paper));
        canvas.DrawCircle(0, 0, Radius - RimWidth, Paints.Fill(Color));
        World.Current.Service<FontLibrary>().Layout(Text, TextRoles.NodeMark).Draw(canvas, 0, 0, Palette.Ink);
        canvas.Restore();
    }
}
