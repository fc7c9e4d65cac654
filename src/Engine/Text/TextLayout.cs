using SkiaSharp;

namespace Merovane.Engine;

/// <summary>A text set in lines: measured before it is drawn, and drawn again and again at no further cost.</summary>
public sealed class TextLayout
{
    // The middle of capital letters lies this far above the baseline, in shares of the size.
    private const float CapMiddle = 0.36f;

    private readonly ShapedText text;
    private readonly List<GlyphLine> glyphLines;
    private readonly TextLine[] lines;
    private TextInk? ink;

    internal TextLayout(ShapedText text, List<GlyphLine> glyphLines, TextStyle style, float size, float lineHeight, FontFace face)
    {
        this.text = text;
        this.glyphLines = glyphLines;
        Size = size;
        foreach (var line in glyphLines)
            Width = MathF.Max(Width, (line.Indent + line.Width) * size);

        lines = new TextLine[glyphLines.Count];
        for (var i = 0; i < lines.Length; i++)
        {
            var line = glyphLines[i];
            var height = lineHeight * line.Scale * size;
            var left = line.Indent * size;
            var free = Width - left - line.Width * size;
            lines[i] = new TextLine(
                left + free * style.Align.Share(),
                Height + (height + (face.Ascent - face.Descent) * line.Scale * size) / 2,
                line.Width * size);
            Height += height;
        }
        Corner = (-Width * style.Align.Share(), style.VerticalAlign switch
        {
            VerticalAlign.CapHeight => CapMiddle * size - (lines[0].Baseline + lines[^1].Baseline) / 2,
            VerticalAlign.Baseline => -lines[0].Baseline,
            _ => -Height * style.VerticalAlign.Share()
        });
    }

    public float Width { get; }

    public float Height { get; }

    /// <summary>The size the letters have got, between the two limits of the style.</summary>
    public float Size { get; }

    public int LineCount => lines.Length;

    internal IReadOnlyList<TextLine> Lines => lines;

    /// <summary>The upper left corner, seen from the point where the text is drawn.</summary>
    internal Vector2 Corner { get; }

    /// <summary>Draws the text so that the point of its alignment lies at x and y. Colours of the markup replace the given one.</summary>
    public void Draw(SKCanvas canvas, float x, float y, Color color, float alpha = 1)
    {
        ink ??= new TextInk(text, glyphLines, lines, Size);
        ink.Draw(canvas, x + Corner.X, y + Corner.Y, color, alpha);
    }
}
