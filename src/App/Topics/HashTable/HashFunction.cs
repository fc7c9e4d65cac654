using SkiaSharp;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.HashTable;

/// <summary>A key on its way to its slot: the key on a card, the function below it, and the arrow to the slot that the function gives.</summary>
public sealed class HashFunction : Figure
{
    /// <summary>The middle of the card.</summary>
    public static readonly Vector3 Place = Stage.ToWorld((103, 221));

    /// <summary>Where the name of the function stands, seen from there.</summary>
    public static readonly Vector2 NamePlace = (0, 139);

    private const string Unknown = "?";
    private const float TurnTime = 0.15f;

    private static readonly ArrowPen Pen = new(4, 20, 22);
    private static readonly Pill FunctionName = new("hash", TextRoles.Pointer) { Height = 44, MinWidth = 99 };

    private readonly Label key = new() { Style = TextRoles.HashedKey, Text = Unknown, Position = (0, 0, -0.01f) };
    private readonly Label value = new() { Style = TextRoles.Pointer, Color = Palette.Index, Position = Stage.ToWorldWay((0, 43)) };
    private readonly SlotPointer pointer = new() { Position = (0, 0, 0.1f), Alpha = 0 };

    public HashFunction()
    {
        Position = Place + (0, 0, -0.2f);
        Size = (142, 142);
        Object.AddAll([key, value, pointer]);
    }

    protected override Box Reach => Bounds with { Height = NamePlace.Y + 100 };

    public override string Describe() => "hash function";

    /// <summary>Shows an element and its slot at once.</summary>
    public void Show(ChemicalElement element)
    {
        key.Position = Stage.ToWorldWay((0, -9)) + (0, 0, -0.01f);
        (key.Text, value.Text) = (element.Symbol, element.Value);
        (pointer.Slot, pointer.Alpha) = (HTable.GetIndex(element.Symbol), 1);
    }

    /// <summary>Takes a key and points to its slot.</summary>
    public Animation Compute(string symbol) => Together(TurnTo(symbol), AtOnce(() => pointer.Slot = HTable.GetIndex(symbol)).Then(pointer.FadeTo(1)));

    public Animation Clear() => Together(TurnTo(Unknown), pointer.FadeTo(0));

    protected override void Draw(SKCanvas canvas)
    {
        Shadows.Lip.Draw(canvas, Bounds, 20);
        Bounds.Draw(canvas, 20, Paints.Fill(Palette.Paper));
        Pen.Draw(canvas, [(0, Bounds.Bottom + 4), NamePlace - (0, FunctionName.Height / 2)], 1, Palette.Paper);
        FunctionName.Draw(canvas, NamePlace, Palette.Paper, Palette.Label);
    }

    private Animation TurnTo(string text) => InTurn(key.FadeTo(0, TurnTime), AtOnce(() => key.Text = text), key.FadeTo(1, TurnTime));
}
