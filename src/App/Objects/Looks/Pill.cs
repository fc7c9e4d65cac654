using SkiaSharp;

namespace Merovane.App;

/// <summary>A short text on a round-ended ground, as tags, pointers and brackets carry it.</summary>
internal readonly record struct Pill(string Text, TextStyle Style)
{
    private const float LeastPadding = 7;
    private const float SmallestLetters = 18 / 22f;

    private TextLayout Layout => Style.Layout(Text);

    public float MinWidth { get; init; }

    public float Width => MathF.Max(MinWidth, LetterScale * Layout.Width + 2 * Padding);

    /// <summary>It follows the size of the letters if nothing else is wished.</summary>
    public float Height { get => field == 0 ? Style.Size * 38 / 22 : field; init; }

    private float Padding { get; init; } = 16;

    private float LetterScale { get; init; } = 1;

    /// <summary>The same for a narrow place: it gives up the room beside the letters first, then the letters get smaller.</summary>
    public Pill Within(float width)
    {
        var padding = Math.Clamp((width - Layout.Width) / 2, LeastPadding, Padding);
        return this with { Padding = padding, LetterScale = Math.Clamp((width - 2 * padding) / Layout.Width, SmallestLetters, 1) };
    }

    public Box Around(Vector2 middle) => new(middle.X - Width / 2, middle.Y - Height / 2, Width, Height);

    public void Draw(SKCanvas canvas, Vector2 middle, Color ground, Color ink)
    {
        Around(middle).Draw(canvas, Height / 2, Paints.Fill(ground));
        canvas.Save();
        canvas.Translate(middle.X, middle.Y);
        canvas.Scale(LetterScale);
        Layout.Draw(canvas, 0, 0, ink);
        canvas.Restore();
    }
}
