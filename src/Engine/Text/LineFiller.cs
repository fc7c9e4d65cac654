namespace Merovane.Engine;

/// <summary>Parts shaped text into lines of a width, which like all its measures is a share of the text's size.</summary>
internal sealed class LineFiller(ShapedText text, float width, float? wrapIndent)
{
    // A line that has come this far rather ends between two phrases than within one.
    private const float PhraseShare = 0.6f;

    private readonly float limit = width * TextRoom.Tolerance;
    private readonly List<GlyphLine> lines = [];

    public static List<GlyphLine> Fill(ShapedText text, float width, float? wrapIndent) => new LineFiller(text, width, wrapIndent).Fill();

    /// <summary>The same text in as many lines, but with better ends. Several paragraphs stay as they are.</summary>
    public static List<GlyphLine> BreakWell(ShapedText text, List<GlyphLine> lines, float width)
    {
        if (lines.Count < 2 || text.Text.Contains('\n') || lines.Exists(static line => line.BreaksWord))
            return lines;
        var filler = new LineFiller(text, width, null);
        if (BestBreaks.Find(text, filler.limit, lines.Count) is not { } breaks)
            return lines;
        for (var i = 1; i < breaks.Count; i++)
            filler.Close(breaks[i - 1], breaks[i]);
        return filler.lines;
    }

    private List<GlyphLine> Fill()
    {
        var start = 0;
        var (lastBreak, lastPhrase) = (0, 0);
        var x = IndentAt(0);
        for (var i = 0; i < text.Glyphs.Count; i++)
        {
            var glyph = text.Glyphs[i];
            var character = text.Text[glyph.Index];
            if (character == '\n')
            {
                Close(start, i);
                start = i + 1;
                x = IndentAt(start);
                continue;
            }
            if (i > start && glyph.Index != text.Glyphs[i - 1].Index && LineBreaks.IsAllowed(text.Text, glyph.Index))
            {
                lastBreak = i;
                if (x > limit * PhraseShare && LineBreaks.IsPhraseEnd(text.Text, glyph.Index))
                    lastPhrase = i;
            }
            if (i > start && x + glyph.Advance > limit && !LineBreaks.IsSpace(character))
            {
                var isWhole = SkipSpaces(start) < lastBreak;
                var end = !isWhole ? ClusterStart(start, i) : lastPhrase > start ? lastPhrase : lastBreak;
                Close(start, end, !isWhole);
                start = end;
                x = IndentAt(start);
                i = start - 1;
                continue;
            }
            x += glyph.Advance;
        }
        Close(start, text.Glyphs.Count);
        return lines;
    }

    /// <summary>A word longer than the line breaks anywhere but within a sign of several glyphs.</summary>
    private int ClusterStart(int lineStart, int glyph)
    {
        var start = glyph;
        while (start > lineStart && text.Glyphs[start - 1].Index == text.Glyphs[glyph].Index)
            start--;
        return start > lineStart ? start : glyph;
    }

    private float IndentAt(int glyph)
    {
        if (glyph >= text.Glyphs.Count || !float.IsFinite(width))
            return 0;
        var format = text.FormatAt(glyph);
        var isParagraph = glyph == 0 || text.CharacterAt(glyph - 1) == '\n';
        return width * (format.Indent + (isParagraph ? format.LineIndent : 0)) + (isParagraph ? 0 : WrapIndentAt(glyph));
    }

    /// <summary>The spaces before the first letter of the paragraph and the indent behind it; half of the width stays for the text.</summary>
    private float WrapIndentAt(int glyph)
    {
        if (wrapIndent is not { } indent)
            return 0;
        while (glyph > 0 && text.CharacterAt(glyph - 1) != '\n')
            glyph--;
        for (var end = SkipSpaces(glyph); glyph < end; glyph++)
            indent += text.Glyphs[glyph].Advance;
        return MathF.Min(indent, width / 2);
    }

    private int SkipSpaces(int glyph)
    {
        while (glyph < text.Glyphs.Count && LineBreaks.IsSpace(text.CharacterAt(glyph)))
            glyph++;
        return glyph;
    }

    private void Close(int start, int end, bool breaksWord = false)
    {
        var indent = IndentAt(start);
        while (end > start && LineBreaks.IsSpace(text.CharacterAt(end - 1)))
            end--;
        var length = 0f;
        var scale = 0f;
        for (var i = start; i < end; i++)
        {
            length += text.Glyphs[i].Advance;
            scale = MathF.Max(scale, text.FormatAt(i).Scale);
        }
        if (scale == 0)
            scale = text.Glyphs.Count > 0 ? text.FormatAt(Math.Min(start, text.Glyphs.Count - 1)).Scale : 1;
        lines.Add(new GlyphLine(start, end, indent, length, scale, breaksWord));
    }
}
