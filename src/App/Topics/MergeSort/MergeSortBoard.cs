using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.MergeSort;

/// <summary>The array and, below it, the auxiliary one in which two parts are merged. One set of values lies on both.</summary>
public sealed class MergeSortBoard : Component
{
    public const int Length = 7;

    private const float Pitch = 1.6f;
    private const float LookTime = 16 * World.TickTime;
    private static readonly Vector2 CellSize = (108, 100);
    private static readonly Vector3 Below = (0, -192 / Stage.UnitsPerWorldUnit);
    private static readonly Vector3 PointerPlace = (0, (50 + PointerPill.Gap) / Stage.UnitsPerWorldUnit);

    private readonly ArrayCell[] auxiliary;

    public MergeSortBoard()
    {
        Row = new(Length, Pitch, CellSize, new ValueSet(2 * Length, PlaceOf));
        for (var i = Length; i < 2 * Length; i++)
            Row.Values[i].TextAlpha = 0;
        auxiliary = [.. Enumerable.Range(0, Length).Select(i =>
            new ArrayCell { Name = $"Auxiliary {i}", Index = $"{i}", Size = CellSize, Position = PlaceOf(Length + i), Alpha = 0 })];
        LeftPointer = new(Row.PlaceOf) { Name = "Left pointer", Position = PointerPlace, PointsDown = true, Text = TextLookup.Get("merge_caption_left") };
        RightPointer = new(Row.PlaceOf) { Name = "Right pointer", Position = PointerPlace, PointsDown = true, Text = TextLookup.Get("merge_caption_right") };
        Object.AddAll([.. auxiliary, Row, LeftPointer, RightPointer]);
    }

    public CellRow Row { get; }
    public SimplePointer LeftPointer { get; }
    public SimplePointer RightPointer { get; }

    /// <summary>Only this part of the array is looked at.</summary>
    public Animation LookAt(int start, int end) => Together(Row.Focus(i => start <= i && i <= end), Paint(0, Length - 1, Palette.Paper));

    public Animation Divide(int start, int middle, int end) =>
        Together(Paint(start, middle, Palette.LeftPart), Paint(middle + 1, end, Palette.RightPart));

    public Animation Paint(int start, int end, Color color) =>
        Together(Enumerable.Range(start, end - start + 1).Select(i => Row.Tint(i, color, LookTime)));

    public Animation ShowAuxiliary(bool isShown) => Together(auxiliary.Select(cell => cell.FadeTo(isShown ? 1 : 0, LookTime)));

    public Animation TakeDown(int index, int place) => Row.Values.Fly(index, Length + place, 1);

    public Animation PutBack(int place, int index) => Row.Values.Fly(Length + place, index, 1);

    /// <summary>The pointer goes on to the next value of its half, or leaves behind the last one.</summary>
    public Animation MovePointer(int from, int last, bool isLeft)
    {
        var pointer = isLeft ? LeftPointer : RightPointer;
        return from < last ? pointer.MoveTo(from + 1) : pointer.Hide();
    }

    /// <summary>The second half of all places lies in the auxiliary array.</summary>
    private static Vector3 PlaceOf(int index) =>
        (index < Length ? Vector3.Zero : Below) + ((index % Length - Length / 2) * Pitch, 0);
}
