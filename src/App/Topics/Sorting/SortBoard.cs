using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.Sorting;

/// <summary>The row that is sorted and the marks around it.</summary>
public class SortBoard : Component
{
    public const int Length = 7;

    private const float Pitch = 1.6f;
    private const float Speed = 0.75f;

    // In stage units, a box reaches 50 above its middle and, with the strip of its index, 80 below.
    protected const float AboveRow = (50 + PointerPill.Gap) / Stage.UnitsPerWorldUnit;
    private const float BelowRow = -(80 + PointerPill.Gap) / Stage.UnitsPerWorldUnit;
    private const float BracketY = -(80 + Bracket.Gap) / Stage.UnitsPerWorldUnit;
    protected static readonly Vector3 Aside = (0, -1.75f);

    public SortBoard()
    {
        ItemLabel = new(Row.PlaceOf) { Name = "Item label", Position = (0, BelowRow) };
        PartitionPointer = new(Row.PlaceOf) { Name = "Partition pointer", Position = (0, BelowRow), Text = "i" };
        // They may stand at the same box, so they do side by side.
        LeftPointer = new(Row.PlaceOf) { Name = "Left pointer", Position = (0, BelowRow), Text = "i", Shift = -0.36f };
        RightPointer = new(Row.PlaceOf) { Name = "Right pointer", Position = (0, BelowRow), Text = "j", Shift = 0.36f };
        Object.AddAll([Row, SortedBracket, GreaterBracket, ItemLabel, PartitionPointer, LeftPointer, RightPointer]);
    }

    public CellRow Row { get; } = new(Length, Pitch, (108, 100));

    /// <summary>Under the sorted part, or under the smaller values of a partition.</summary>
    public Bracket SortedBracket { get; } = new() { Name = "Bracket", Alpha = 0 };

    /// <summary>Under the greater values of a partition.</summary>
    public Bracket GreaterBracket { get; } = new() { Name = "Greater bracket", Alpha = 0 };

    /// <summary>At the smallest value so far, or at the pivot.</summary>
    public SimplePointer ItemLabel { get; }

    public SimplePointer PartitionPointer { get; }
    public SimplePointer LeftPointer { get; }
    public SimplePointer RightPointer { get; }

    public Animation Show(IReadOnlyList<int> numbers)
    {
        Row.Values.Set(numbers);
        return Row.Show();
    }

    /// <summary>The label stands above the row, where the pointers do not meet it.</summary>
    public void PutItemLabelAbove() => (ItemLabel.Position, ItemLabel.PointsDown) = ((0, AboveRow), true);

    /// <summary>Two values trade places; the longer the way, the faster they are.</summary>
    public Animation Swap(int a, int b) => Row.Values.Swap(a, b, Speed + 0.1f * (Math.Abs(a - b) - 1));

    public Animation TakeOut(int index) => Row.Values.Hold(index, Aside, Speed);

    public Animation MoveTakenTo(int index) => Row.Values.MoveHeld(index, Aside, Speed);

    public Animation PutBack(int index) => Row.Values.PutBack(index, Speed);

    /// <summary>A value moves on by one place, over a hole.</summary>
    public Animation Shift(int from, int to) => Row.Values.Fly(from, to, Speed);

    public Animation FocusOn(int a, int b) => Row.Focus(i => i == a || i == b);

    public Animation FocusOnRange(int from, int to) => Row.Focus(i => from <= i && i <= to);

    public Animation FocusOnAll() => Row.Focus(static _ => true);

    public Animation TintAll(Color color) => Together(Enumerable.Range(0, Length).Select(i => Row.Tint(i, color)));

    /// <summary>Stretches a bracket over these boxes.</summary>
    public Animation Embrace(Bracket bracket, int from, int to) =>
        bracket.Embrace(((Row.PlaceOf(from).X + Row.PlaceOf(to).X) / 2, BracketY), Row.LengthOf(from, to));

    /// <summary>The bracket reaches the whole row and is not needed any more.</summary>
    public Animation EmbraceAllAndLeave() => Embrace(SortedBracket, 0, Length - 1).Then(SortedBracket.Hide());

    public Animation HideMarks() => Together(
        SortedBracket.Hide(), GreaterBracket.Hide(), ItemLabel.Hide(), PartitionPointer.Hide(), LeftPointer.Hide(), RightPointer.Hide());
}
