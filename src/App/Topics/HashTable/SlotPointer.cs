using SkiaSharp;

namespace Merovane.App.Topics.HashTable;

/// <summary>The arrow from the hash function to a slot, whose number it marks even while the slot itself is dimmed.</summary>
public sealed class SlotPointer : Figure
{
    private const float Left = 143;
    private const float ArrowEnd = 140;
    private const float Bypass = 109;

    private static readonly ArrowPen Pen = new(5, 20, 24);

    private int slot;

    public int Slot { get => slot; set => this.Change(static at => ref at.slot, value); }

    public override Box Bounds => new(0, Row(0) - 30, Left + 58, Row(HTable.SlotCount - 1) - Row(0) + 60);

    public override string Describe() => $"points to slot {slot}";

    protected override void Draw(SKCanvas canvas)
    {
        var (start, row) = (HashFunction.NamePlace, Row(slot));
        var end = new Vector2(ArrowEnd, row);
        // It starts behind the name of the function: downwards, sideways, or up between the key and the slots.
        if (row > start.Y + 22)
            Pen.Draw(canvas, [start, (start.X, row), end], 1, Palette.Ink);
        else if (row > start.Y - 22)
            Pen.Draw(canvas, [(start.X, row), end], 1, Palette.Ink);
        else
            Pen.Draw(canvas, [start, (Bypass, start.Y), (Bypass, row), end], 1, Palette.Ink);

        var box = new Box(Left, row - 30, 58, 60);
        HashSlot.Draw(canvas, box, slot, Palette.Look);
        box.Draw(canvas, 13, Paints.Stroke(Palette.Ink, 1, 4));
    }

    /// <summary>How far the middle of a slot lies below that of the key.</summary>
    private float Row(int number) => Stage.ToStage((0, HashBoard.HeightOf(number))).Y - Stage.ToStage(HashFunction.Place).Y;
}
