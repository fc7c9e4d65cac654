using System.Globalization;
using System.Text;
using Buffer = HarfBuzzSharp.Buffer;
using Direction = HarfBuzzSharp.Direction;

namespace Merovane.Engine;

/// <summary>Finds a font for every character and turns characters into kerned glyphs.</summary>
internal sealed class TextShaper(FontLibrary fonts)
{
    // Line breaks take part as glyphs that no font draws.
    private static readonly StyledFace LineBreak = default;

    private const string Closing = "、。，．」』）】〉》’”";
    private const string Opening = "「『（【〈《‘“";

    private readonly Buffer buffer = new();
    private readonly List<StyledFace> candidates = [];

    public ShapedText Shape(string text, List<TextSpan> spans)
    {
        var shaped = new ShapedText(text);
        var eastAsian = FindEastAsianFace(text);
        foreach (var span in spans)
            AddSpan(shaped, span, eastAsian);
        if (eastAsian is not null)
            CloseGaps(shaped);
        return shaped;
    }

    /// <summary>Far-eastern punctuation is half empty. Where two signs meet, the gap between them would be as wide as a letter.</summary>
    private static void CloseGaps(ShapedText shaped)
    {
        for (var i = 1; i < shaped.Glyphs.Count; i++)
        {
            var (glyph, next, scale) = (shaped.Glyphs[i - 1], shaped.CharacterAt(i), shaped.FormatAt(i - 1).Scale);
            if (Closing.Contains(shaped.CharacterAt(i - 1)) && (Closing.Contains(next) || Opening.Contains(next)) && glyph.Advance > 0.9f * scale)
                shaped.Glyphs[i - 1] = glyph with { Advance = glyph.Advance - 0.5f * scale };
        }
    }

    private void AddSpan(ShapedText shaped, TextSpan span, FontFace? eastAsian)
    {
        CollectCandidates(span.Format, eastAsian);
        var start = span.Start;
        var face = candidates[0];
        for (var i = span.Start; i < span.End;)
        {
            Rune.DecodeFromUtf16(shaped.Text.AsSpan(i), out var rune, out var length);
            // An accent stays with its letter; after a line break it has none.
            var isAccent = i > start && face != LineBreak && Rune.GetUnicodeCategory(rune) == UnicodeCategory.NonSpacingMark;
            var next = rune.Value == '\n' ? LineBreak : isAccent ? face : FindFace(rune.Value);
            if (next != face)
            {
                AddRun(shaped, start, i, face, span.Format);
                (start, face) = (i, next);
            }
            i += length;
        }
        AddRun(shaped, start, span.End, face, span.Format);
    }

    private void AddRun(ShapedText shaped, int start, int end, StyledFace face, TextFormat format)
    {
        if (start == end)
            return;
        var run = shaped.Runs.Count;
        shaped.Runs.Add(new GlyphRun(face, format));
        if (face == LineBreak)
        {
            for (var i = start; i < end; i++)
                shaped.Glyphs.Add(new Glyph(0, i, run, 0, 0, 0));
            return;
        }
        buffer.ClearContents();
        buffer.AddUtf16(shaped.Text.AsSpan(), start, end - start);
        buffer.GuessSegmentProperties();
        buffer.Direction = Direction.LeftToRight;
        var unit = face.Face.Shape(buffer) * format.Scale;
        var glyphs = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        for (var i = 0; i < glyphs.Length; i++)
            shaped.Glyphs.Add(new Glyph((ushort)glyphs[i].Codepoint, (int)glyphs[i].Cluster, run,
                places[i].XAdvance * unit, places[i].XOffset * unit, -places[i].YOffset * unit));
    }

    private StyledFace FindFace(int character)
    {
        foreach (var candidate in candidates)
            if (candidate.Face.Has(character))
                return candidate;
        return candidates[0];
    }

    private void CollectCandidates(TextFormat format, FontFace? eastAsian)
    {
        var own = fonts.Get(format.Font);
        var weight = format.IsBold ? "Bold" : own.Weight;
        candidates.Clear();
        candidates.Add(fonts.Style(own, weight, format.IsItalic));
        // Latin letters and digits within Korean, Japanese or Chinese come from the same font as the rest; code does not.
        if (eastAsian is not null)
            candidates.Insert(own.IsFixedPitch ? 1 : 0, fonts.Style(eastAsian, weight, format.IsItalic));
        IEnumerable<FontFace> fallbacks = fonts.Fallbacks;
        // Code keeps its columns when it goes on in another fixed-pitch font.
        if (own.IsFixedPitch)
            fallbacks = fallbacks.OrderByDescending(face => face.IsFixedPitch);
        foreach (var fallback in fallbacks)
            candidates.Add(fonts.Style(fallback, weight, format.IsItalic));
    }

    /// <summary>The fallback font that shows most of a far-eastern text; among equals the last, which was added for the learner's language.</summary>
    private FontFace? FindEastAsianFace(string text)
    {
        FontFace? best = null;
        var most = 0;
        foreach (var fallback in text.Any(EastAsian.Holds) ? fonts.Fallbacks : [])
        {
            var count = text.Count(character => EastAsian.Holds(character) && fallback.Has(character));
            if (count > 0 && count >= most)
                (best, most) = (fallback, count);
        }
        return best;
    }
}
