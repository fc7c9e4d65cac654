namespace Merovane.Engine;

/// <summary>The room that a text may take. The line height is a share of the text's size.</summary>
internal readonly record struct TextRoom(float Width, float Height, int Lines, float LineHeight)
{
    // What was measured fits into its own measure in spite of rounding.
    public const float Tolerance = 1.0001f;

    public bool Holds(List<GlyphLine> lines, float size)
    {
        var width = Width * Tolerance / size;
        return lines.Count <= CountLines(lines, size) && lines.TrueForAll(line => !line.BreaksWord && line.Indent + line.Width <= width);
    }

    /// <summary>How many of the lines there is room for; the first is always shown.</summary>
    public int CountLines(List<GlyphLine> lines, float size)
    {
        var count = 0;
        for (var height = 0f; count < Math.Min(lines.Count, Lines); count++)
            if ((height += lines[count].Scale * LineHeight * size) > Height * Tolerance)
                break;
        return Math.Max(count, 1);
    }
}
