using SkiaSharp;

namespace Merovane.App;

/// <summary>A short text on a round-ended ground, as tags, pointers and brackets carry it.</summary>
internal readonly record struct Pill(string Text, TextStyle Style)
{
    private const float Padding = 16;

    private TextLayout Layout => World.Current.Service<FontLibrary>().Layout(Text, Style);

    public float MinWidth { get; init; }

    public float Width => MathF.Max(MinWidth, Layout.Width + 2 * Padding);

    public float Height => Style.Size * 38 / 22;

    public Box Around(Vector2 middle) => new(middle.X - Width / 2, middle.Y - Height / 2, Width, Height);

    public void Draw(SKCanvas canvas, Vector2 middle, Color ground, Color ink)
    {
        canvas.DrawRoundRect(Around(middle).ToSkia(), Height / 2, Height / 2, Paints.Fill(ground));
        Layout.Draw(canvas, middle.X, middle.Y, ink);
    }
}
