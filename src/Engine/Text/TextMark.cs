using SkiaSharp;

namespace Merovane.Engine;

/// <summary>A band of colour behind a stretch of a line.</summary>
internal readonly record struct TextMark(Color Color, float Left, float Right, float Baseline, float Size)
{
    // In shares of the size of the letters: how far the band reaches from the baseline and past its first and last letter.
    private const float Ascent = 1;
    private const float Descent = 0.3f;
    private const float Padding = 0.1f;

    /// <summary>Makes the last band longer where the new stretch goes on with it.</summary>
    public static void Add(List<TextMark> marks, Color color, float left, float right, float baseline, float size)
    {
        var mark = new TextMark(color, left, right, baseline, size);
        if (marks.Count > 0 && marks[^1] is var last && last.Right == left && last with { Right = right } == mark with { Left = last.Left })
            marks[^1] = last with { Right = right };
        else
            marks.Add(mark);
    }

    public void Draw(SKCanvas canvas, float x, float y, float alpha)
    {
        var padding = Padding * Size;
        canvas.DrawRoundRect(
            x + Left - padding, y + Baseline - Ascent * Size, Right - Left + 2 * padding, (Ascent + Descent) * Size,
            padding, padding, Paints.Fill(Color, alpha));
    }
}
