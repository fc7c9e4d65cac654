namespace Merovane.Engine;

/// <summary>What neighbouring glyphs share.</summary>
internal readonly record struct GlyphRun(StyledFace Face, TextFormat Format);
