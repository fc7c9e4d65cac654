namespace Merovane.App.Topics.SortingArray;

public sealed partial class SortArray
{
    /// <summary>Pointers appear in a quarter of a second and leave in half of that.</summary>
    private const float FadeSpeed = 4 / 3f;

    /// <summary>Under the sorted part, or under the smaller values of a partition.</summary>
    public HorizontalBrackets SortedBrackets { get; } = new() { Name = "Brackets", IsActive = false };

    /// <summary>Under the greater values of a partition.</summary>
    public HorizontalBrackets SortedBrackets2 { get; } = new() { Name = "Brackets 2", IsActive = false };

    /// <summary>At the smallest value so far, or at the pivot.</summary>
    public SimplePointer ItemLabel { get; } = new(Length, GetItemX) { Name = "Item label" };

    public SimplePointer PartitionPointer { get; } = new(Length, GetItemX) { Name = "Partition pointer" };

    public SimplePointer GreaterEqualPivotPointer { get; } = new(Length, GetItemX) { Name = "Greater or equal pointer" };

    public SimplePointer LessPivotPointer { get; } = new(Length, GetItemX) { Name = "Less pointer" };

    public Animation ShowItemLabelAt(int index) => ShowAt(ItemLabel, index);

    public Animation ChangeMinLocation(int index) => ItemLabel.MoveTo(index, 1);

    public Animation HideItemLabel() => Hide(ItemLabel, FadeSpeed);

    public Animation ShowPartitionPointerAt(int index) => ShowAt(PartitionPointer, index);

    public Animation MovePartitionPointerTo(int index) => PartitionPointer.MoveTo(index, Speed);

    public Animation HidePartitionPointer() => Hide(PartitionPointer);

    public Animation ShowGreaterEqualPivotPointerAt(int index) => ShowAt(GreaterEqualPivotPointer, index);

    public Animation MoveGreaterEqualPivotPointerTo(int index) => GreaterEqualPivotPointer.MoveTo(index, Speed);

    public Animation HideGreaterEqualPivotPointer() => Hide(GreaterEqualPivotPointer);

    public Animation ShowLessPivotPointerAt(int index) => ShowAt(LessPivotPointer, index);

    public Animation MoveLessPivotPointerTo(int index) => LessPivotPointer.MoveTo(index, Speed);

    public Animation HideLessPivotPointer() => Hide(LessPivotPointer);

    /// <summary>Shows the bracket where it was last.</summary>
    public Animation ShowSortedBrackets() => SortedBrackets.ShowWithRichText;

    /// <summary>Stretches the bracket over these boxes. A hidden one appears there, and no boxes at all hide it.</summary>
    public Animation ExpandSortedBrackets(int from, int to) => from <= to
        ? SortedBrackets.Embrace(GetMiddleX(from, to), GetSpanWidth(from, to))
        : SortedBrackets.HideWithRichText;

    public Animation HideSortedBrackets() => SortedBrackets.HideWithRichText;

    public Animation ShowSortedBrackets2For(int from, int to) => done =>
        SortedBrackets2.Show(GetMiddleX(from, to), GetSpanWidth(from, to), done);

    public Animation HideMarks() => Animations.Together(
        SortedBrackets.HideWithRichText, SortedBrackets2.HideWithRichText,
        Hide(ItemLabel, FadeSpeed), Hide(PartitionPointer), Hide(GreaterEqualPivotPointer), Hide(LessPivotPointer));

    /// <summary>The way back to the marks as they stand now.</summary>
    public Animation RememberMarks() => Animations.Together(
        Remember(SortedBrackets), Remember(SortedBrackets2),
        Remember(ItemLabel), Remember(PartitionPointer), Remember(GreaterEqualPivotPointer), Remember(LessPivotPointer));

    private static Animation Remember(HorizontalBrackets brackets)
    {
        var (x, width) = (brackets.GetX(), brackets.GetWidth());
        return brackets.IsActive ? done => brackets.Show(x, width, done) : brackets.HideWithRichText;
    }

    private static Animation Remember(SimplePointer pointer) => pointer.IsShown() ? ShowAt(pointer, pointer.GetIndex()) : Hide(pointer);

    private static Animation ShowAt(SimplePointer pointer, int index) => done =>
    {
        pointer.SetPositionAt(index);
        pointer.Show(FadeSpeed, done);
    };

    private static Animation Hide(SimplePointer pointer, float speed = 2 * FadeSpeed) => done => pointer.Hide(speed, done);

    private static float GetMiddleX(int from, int to) => (GetItemX(from) + GetItemX(to)) / 2;

    private float GetSpanWidth(int from, int to) => GetItemX(to) - GetItemX(from) + items[0].Size.X / Stage.UnitsPerWorldUnit;
}
