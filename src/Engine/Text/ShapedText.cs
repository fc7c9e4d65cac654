namespace Merovane.Engine;

/// <summary>A text turned into glyphs, measured in shares of its size, not yet parted into lines.</summary>
internal sealed class ShapedText(string text)
{
    public string Text { get; } = text;

    public List<Glyph> Glyphs { get; } = new(text.Length);

    public List<GlyphRun> Runs { get; } = [];

    public char CharacterAt(int glyph) => Text[Glyphs[glyph].Index];

    public TextFormat FormatAt(int glyph) => Runs[Glyphs[glyph].Run].Format;
}
