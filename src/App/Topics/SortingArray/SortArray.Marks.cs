namespace Merovane.App.Topics.SortingArray;

public sealed partial class SortArray
{
    /// <summary>Under the sorted part, or under the smaller values of a partition.</summary>
    public HorizontalBrackets SortedBrackets { get; } = new() { Name = "Brackets", IsActive = false };

    /// <summary>Under the greater values of a partition.</summary>
    public HorizontalBrackets SortedBrackets2 { get; } = new() { Name = "Brackets 2", IsActive = false };

    /// <summary>At the smallest value so far, or at the pivot.</summary>
    public SimplePointer ItemLabel { get; } = new(GetItemX) { Name = "Item label" };

    public SimplePointer PartitionPointer { get; } = new(GetItemX) { Name = "Partition pointer" };

    public SimplePointer GreaterEqualPivotPointer { get; } = new(GetItemX) { Name = "Greater or equal pointer" };

    public SimplePointer LessPivotPointer { get; } = new(GetItemX) { Name = "Less pointer" };

    public Animation ShowItemLabelAt(int index) => ItemLabel.ShowAt(index);

    public Animation ChangeMinLocation(int index) => ItemLabel.MoveTo(index, 1);

    public Animation HideItemLabel() => ItemLabel.HideWithRichText;

    public Animation ShowPartitionPointerAt(int index) => PartitionPointer.ShowAt(index);

    public Animation MovePartitionPointerTo(int index) => PartitionPointer.MoveTo(index, Speed);

    public Animation HidePartitionPointer() => PartitionPointer.Hide;

    public Animation ShowGreaterEqualPivotPointerAt(int index) => GreaterEqualPivotPointer.ShowAt(index);

    public Animation MoveGreaterEqualPivotPointerTo(int index) => GreaterEqualPivotPointer.MoveTo(index, Speed);

    public Animation HideGreaterEqualPivotPointer() => GreaterEqualPivotPointer.Hide;

    public Animation ShowLessPivotPointerAt(int index) => LessPivotPointer.ShowAt(index);

    public Animation MoveLessPivotPointerTo(int index) => LessPivotPointer.MoveTo(index, Speed);

    public Animation HideLessPivotPointer() => LessPivotPointer.Hide;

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
        ItemLabel.HideWithRichText, PartitionPointer.Hide, GreaterEqualPivotPointer.Hide, LessPivotPointer.Hide);

    /// <summary>The way back to the marks as they stand now.</summary>
    public Animation RememberMarks() => Animations.Together(
        Remember(SortedBrackets), Remember(SortedBrackets2),
        Remember(ItemLabel), Remember(PartitionPointer), Remember(GreaterEqualPivotPointer), Remember(LessPivotPointer));

    private static Animation Remember(HorizontalBrackets brackets)
    {
        var (x, width) = (brackets.GetX(), brackets.GetWidth());
        return brackets.IsActive ? done => brackets.Show(x, width, done) : brackets.HideWithRichText;
    }

    private static Animation Remember(SimplePointer pointer) => pointer.IsActive ? pointer.ShowAt(pointer.Index) : pointer.Hide;

    private static float GetMiddleX(int from, int to) => (GetItemX(from) + GetItemX(to)) / 2;

    private float GetSpanWidth(int from, int to) => GetItemX(to) - GetItemX(from) + items[0].Size.X / Stage.UnitsPerWorldUnit;
}
