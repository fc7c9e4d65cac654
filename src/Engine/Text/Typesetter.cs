namespace Merovane.Engine;

/// <summary>Leads a text from its markup to its layout: glyphs, size, lines, and an ellipsis where the room ends.</summary>
internal sealed class Typesetter(FontLibrary fonts)
{
    private readonly TextShaper shaper = new(fonts);

    public TextLayout Set(string text, TextStyle style, float maxWidth, float maxHeight)
    {
        var (characters, spans) = TextMarkup.Parse(text, style);
        var shaped = shaper.Shape(characters, spans);
        var face = fonts.Get(style.Font);
        var lineHeight = style.LineHeight / style.Size ?? face.Ascent + face.Descent;
        var room = new TextRoom(maxWidth, maxHeight, style.MaxLines ?? int.MaxValue, lineHeight);

        var size = style.Size;
        var lines = LineFiller.Fill(shaped, maxWidth / size, style.WrapIndent);
        if (style.MinSize < size && !room.Holds(lines, size))
        {
            size = FindSize(shaped, room, style, style.MinSize.Value);
            lines = LineFiller.Fill(shaped, maxWidth / size, style.WrapIndent);
        }
        if (style.BreaksWell)
            lines = LineFiller.BreakWell(shaped, lines, maxWidth / size);
        var count = room.CountLines(lines, size);
        if (count < lines.Count)
            Shorten(shaped, lines, count, maxWidth / size);
        return new TextLayout(shaped, lines, style, size, lineHeight, face);
    }

    /// <summary>The largest size that fits, to half a unit; the smallest one allowed when none does.</summary>
    private static float FindSize(ShapedText text, TextRoom room, TextStyle style, float smallest)
    {
        var (fits, tooLarge) = (0, (int)MathF.Ceiling((style.Size - smallest) * 2));
        while (tooLarge - fits > 1)
        {
            var middle = (fits + tooLarge) / 2;
            var size = smallest + middle / 2f;
            if (room.Holds(LineFiller.Fill(text, room.Width / size, style.WrapIndent), size))
                fits = middle;
            else
                tooLarge = middle;
        }
        return smallest + fits / 2f;
    }

    private void Shorten(ShapedText text, List<GlyphLine> lines, int count, float width)
    {
        var last = lines[count - 1];
        var ellipsis = shaper.Shape("…", [new TextSpan(0, 1, text.FormatAt(Math.Max(last.Start, last.End - 1)))]);
        var sign = ellipsis.Glyphs[0];
        var (end, length) = (last.End, last.Width);
        while (end > last.Start && (last.Indent + length + sign.Advance > width || LineBreaks.IsSpace(text.CharacterAt(end - 1))))
            length -= text.Glyphs[--end].Advance;

        text.Glyphs.RemoveRange(end, text.Glyphs.Count - end);
        text.Glyphs.Add(sign with { Run = text.Runs.Count });
        text.Runs.Add(ellipsis.Runs[0]);
        lines.RemoveRange(count, lines.Count - count);
        lines[^1] = last with { End = end + 1, Width = length + sign.Advance };
    }
}
