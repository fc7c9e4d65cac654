namespace Merovane.Engine;

/// <summary>
/// Parts a paragraph into a number of lines so that it reads best: with ends where a reader pauses, and lines of much the same length.
/// </summary>
internal sealed class BestBreaks
{
    // How much a reader minds uneven lines: a share of the width weighs as much as so many steps of a worse end.
    private const float UnevenCost = 4;

    private readonly ShapedText text;
    private readonly float width;
    private readonly float[] reach;
    private readonly List<int> places = [0];

    private BestBreaks(ShapedText text, float width)
    {
        (this.text, this.width) = (text, width);
        reach = new float[text.Glyphs.Count + 1];
        for (var i = 0; i < text.Glyphs.Count; i++)
        {
            reach[i + 1] = reach[i] + text.Glyphs[i].Advance;
            if (i > 0 && text.Glyphs[i].Index != text.Glyphs[i - 1].Index && LineBreaks.IsAllowed(text.Text, text.Glyphs[i].Index))
                places.Add(i);
        }
        places.Add(text.Glyphs.Count);
    }

    /// <summary>The first glyph of each line and the end of the last one; nothing when so few lines have no room.</summary>
    public static List<int>? Find(ShapedText text, float width, int lineCount) => new BestBreaks(text, width).Find(lineCount);

    private List<int>? Find(int lineCount)
    {
        var evenLength = reach[^1] / lineCount;
        // For each number of lines and each place: the least cost of ending there, and where the last line began.
        var ways = new (float Cost, int From)[lineCount + 1, places.Count];
        for (var place = 1; place < places.Count; place++)
            ways[0, place].Cost = float.PositiveInfinity;
        for (var line = 1; line <= lineCount; line++)
            for (var end = 0; end < places.Count; end++)
            {
                ways[line, end].Cost = float.PositiveInfinity;
                for (var start = end - 1; start >= 0 && LengthOf(start, end) is var length && length <= width; start--)
                {
                    var cost = ways[line - 1, start].Cost + UnevenCost * MathF.Abs(length - evenLength) / width;
                    if (cost < ways[line, end].Cost)
                        ways[line, end] = (cost, start);
                }
                if (end < places.Count - 1 && float.IsFinite(ways[line, end].Cost))
                    ways[line, end].Cost += LineBreaks.Cost(text.Text, text.Glyphs[places[end]].Index);
            }
        if (float.IsInfinity(ways[lineCount, places.Count - 1].Cost))
            return null;

        var breaks = new List<int> { places[^1] };
        for (var (line, at) = (lineCount, places.Count - 1); line > 0; line--)
            breaks.Insert(0, places[at = ways[line, at].From]);
        return breaks;
    }

    private float LengthOf(int start, int end)
    {
        var last = places[end];
        while (last > places[start] && LineBreaks.IsSpace(text.CharacterAt(last - 1)))
            last--;
        return reach[last] - reach[places[start]];
    }
}
