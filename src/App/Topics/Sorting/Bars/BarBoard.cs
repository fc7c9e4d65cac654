using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.Sorting;

/// <summary>A row in which whole boxes trade places, with two pointers above. Only the indices stay.</summary>
public sealed class BarBoard : SortBoard
{
    private const float UnitSpeed = 2 / 3f;

    private readonly Bar[] bars = [new(), new()];
    private readonly ArrayCell[] ends;
    private readonly ArrayCell temporary = new() { Name = "Temporary variable", Size = (108, 72), Index = TextLookup.GetPlain("temp_name"), Alpha = 0 };

    /// <param name="shift">How far pointer i stands beside the middle of a box, and j on the other side, where they can meet at the same one.</param>
    public BarBoard(float shift)
    {
        PointerI = CreatePointer("i", shift);
        PointerJ = CreatePointer("j", -shift);
        ends = [CreateEnd(-1), CreateEnd(Length)];
        Object.AddAll([.. ends, temporary, .. bars, PointerI, PointerJ]);
    }

    public SimplePointer PointerI { get; }
    public SimplePointer PointerJ { get; }

    /// <summary>The boxes appear one by one.</summary>
    public Animation ShowInTurn(IReadOnlyList<int> numbers)
    {
        Row.Values.Set(numbers);
        return Row.ShowInTurn();
    }

    /// <summary>The longer the way, the faster two boxes are.</summary>
    public static float SpeedBetween(int a, int b) => UnitSpeed * (1 + 0.25f * Math.Max(0, Math.Abs(a - b) - 1));

    /// <summary>Two boxes slide to each other's place and take their values along.</summary>
    public Animation SwapBars(int a, int b) =>
        Together(Slide(bars[0], a, b), Slide(bars[1], b, a), Row.Values.Swap(a, b, SpeedBetween(a, b)));

    public static Animation Move(SimplePointer pointer, int index) => done => pointer.MoveTo(index, SpeedBetween(pointer.Index, index))(done);

    public Animation HidePointers() => Together(PointerI.Hide(), PointerJ.Hide());

    /// <summary>Shows or hides the empty place beyond an end of the row, where a pointer can stand; within the row there is none.</summary>
    public Animation ShowEnd(int index, bool isShown) =>
        index < 0 || index == Length ? ends[index < 0 ? 0 : 1].FadeTo(isShown ? 0.5f : 0) : Nothing;

    /// <summary>A value leaves the row and waits in the temporary variable, which appears below.</summary>
    public Animation Store(int index) =>
        AtOnce(() => temporary.Position = Row.PlaceOf(index) + Aside).Then(Together(temporary.FadeTo(1), TakeOut(index)));

    public Animation Restore(int index) => Together(PutBack(index), temporary.FadeTo(0));

    private Animation Slide(Bar bar, int from, int to) => done => InTurn(
        Row.Tint(from, Palette.Shelf, 0),
        bar.Slide(Row.Values[from], Row.PlaceOf(from), Row.PlaceOf(to), SpeedBetween(from, to)),
        Row.Tint(from, Palette.Paper, 0))(done);

    private SimplePointer CreatePointer(string name, float shift) => new(Row.PlaceOf)
    {
        Name = $"Pointer {name}", Text = name, Position = (0, AboveRow), PointsDown = true, Shift = shift,
        Components = [new ShakeComponent { Amplitude = 0.2f, Speed = 40 }],
    };

    private ArrayCell CreateEnd(int index) => new() { Name = "Empty place", Position = Row.PlaceOf(index), Color = Palette.Shelf, Alpha = 0 };
}
