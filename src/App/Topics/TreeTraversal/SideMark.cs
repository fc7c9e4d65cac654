using SkiaSharp;

namespace Merovane.App.Topics.TreeTraversal;

/// <summary>An ink pill above a node that says what it is to its parent. Those of two siblings leave the edges between them free.</summary>
public sealed class SideMark : Figure
{
    private const float Overlap = 14;

    // So much room is there between the outermost node and the edge of the stage.
    private const float MaxWidth = 90;

    private readonly Pill pill;
    private readonly int side;

    /// <param name="key">The key of its text.</param>
    /// <param name="side">−1 stands to the left of the node, 1 to the right, 0 over its middle.</param>
    public SideMark(string key, int side)
    {
        pill = new Pill(TextLookup.GetPlain(key), TextRoles.SmallLabel) { Height = 32 }.Within(MaxWidth);
        this.side = side;
        Alpha = 0;
    }

    public override Box Bounds => pill.Around((side * (pill.Width / 2 - Overlap), 0));

    public override string Describe() => $"mark \"{pill.Text}\"";

    protected override void Draw(SKCanvas canvas) => pill.Draw(canvas, Bounds.Middle, Palette.Ink, Palette.Paper);
}
