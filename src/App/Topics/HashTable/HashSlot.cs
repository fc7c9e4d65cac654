using SkiaSharp;

namespace Merovane.App.Topics.HashTable;

/// <summary>A slot of the table: its number and, as soon as there is a chain, the arrow to the chain's first item.</summary>
public sealed class HashSlot : Figure
{
    private const float ArrowStart = 6;
    private const float FirstPlace = 63;
    private const float ArrowTime = 0.25f;

    private static readonly ArrowPen Pen = new(4, 20, 22);

    private readonly int number;
    private float arrow;
    private HashItem? first;

    public HashSlot(int number)
    {
        this.number = number;
        Size = (58, 60);
    }

    protected override Box Reach => base.Reach with { Width = base.Reach.Width + ArrowEnd - Bounds.Right };

    protected override int Surroundings => ArrowEnd.GetHashCode();

    private float ArrowEnd => first is null ? Bounds.Right + FirstPlace : Object.BoxOf(first).X;

    public override string Describe() => $"slot {number} arrow {arrow:F2} -> {first?.Text}";

    public Animation ShowArrow(bool isThere) => this.Go(static at => ref at.arrow, isThere ? 1 : 0, ArrowTime);

    /// <summary>Lets the arrow end at an item, wherever that is; with none it ends where the first one will stand.</summary>
    public Animation LeadTo(HashItem? item) => Animations.AtOnce(() => this.Change(static at => ref at.first, item));

    internal static void Draw(SKCanvas canvas, Box box, int number, Color color)
    {
        box.Draw(canvas, 13, Paints.Fill(color));
        TextRoles.SlotNumber.Layout($"{number}").Draw(canvas, box.Middle.X, box.Middle.Y, Palette.Ink);
    }

    protected override void Draw(SKCanvas canvas)
    {
        Shadows.Lip.Draw(canvas, Bounds, 13);
        Draw(canvas, Bounds, number, Palette.Shelf);
        if (arrow > 0)
            Pen.Draw(canvas, [(Bounds.Right + ArrowStart, Bounds.Middle.Y), (ArrowEnd, Bounds.Middle.Y)], arrow, Palette.Paper);
    }
}
