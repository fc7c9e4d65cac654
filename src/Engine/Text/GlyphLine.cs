namespace Merovane.Engine;

/// <summary>The glyphs from <paramref name="Start"/> to before <paramref name="End"/> as one line; its tallest stretch gives the scale.</summary>
internal readonly record struct GlyphLine(int Start, int End, float Indent, float Width, float Scale, bool BreaksWord);
