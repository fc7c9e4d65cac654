namespace Merovane.App.Topics.HeapSort;

/// <summary>The array that is sorted: ten cells in a row or, while the tree is seen, in a column beside it.</summary>
public sealed class HeapSortArray : Component
{
    public const int Length = 10;

    private const float DimAlpha = 0.1f;

    private readonly HeapSortItem[] items;

    public HeapSortArray()
    {
        items = [.. Enumerable.Range(0, Length).Select(i => new HeapSortItem(i) { Position = GetPlaceInRow(i) })];
        Values = new HeapSortValues(Enumerable.Range(0, Length).Select(GetPlaceInRow), 1);
        Object.AddAll([.. items, Values, SortedBrackets]);
    }

    public HeapSortValues Values { get; }

    /// <summary>At the end of the column, beside the values that have their final places.</summary>
    public VerticalBrackets SortedBrackets { get; } = new() { Name = "Brackets", Position = Stage.ToWorld((260 - Bracket.Gap, 0)), IsActive = false };

    public Animation Show() => ForAll(i => Animations.Together(items[i].Show(), Values.At(i, value => value.Fade(1, 1))));

    public Animation MoveToRow() => ForAll(i => Animations.Together(
        items[i].MoveToRow(GetPlaceInRow(i)),
        Values.At(i, value => value.MoveTo(GetPlaceInRow(i), 1))));

    public Animation MoveToColumn() => ForAll(i => Animations.Together(
        items[i].MoveToColumn(GetPlaceInColumn(i)),
        Values.At(i, value => value.MoveTo(GetPlaceInColumn(i), HeapSortMovableText.SmallScale))));

    /// <summary>Marks the cells from an index on as sorted; there may be none.</summary>
    public Animation ShowSortedBrackets(int from)
    {
        if (from >= Length)
            return SortedBrackets.Hide;
        var (first, last) = (GetPlaceInColumn(from).Y, GetPlaceInColumn(Length - 1).Y);
        return SortedBrackets.Embrace((first + last) / 2, first - last + HeapSortItem.HeightInColumn / Stage.UnitsPerWorldUnit);
    }

    /// <summary>Lets the column recede behind the values on their way.</summary>
    public void DimBehind(int[] flying) => Dim(DimAlpha, i => flying.Contains(i) ? 1 : DimAlpha);

    public void UnDim() => Dim(1, static _ => 1);

    public void SetColors(Func<int, Color> colorOf)
    {
        for (var i = 0; i < Length; i++)
            items[i].Color = colorOf(i);
    }

    private void Dim(float cellAlpha, Func<int, float> valueAlpha) =>
        ForAll(i => Animations.Together(items[i].Dim(cellAlpha), Values.At(i, value => value.Show(valueAlpha(i)))))(static () => { });

    private static Animation ForAll(Func<int, Animation> animate) => Animations.Together(Enumerable.Range(0, Length).Select(animate));

    private static Vector3 GetPlaceInRow(int index) => Stage.ToWorld((667 + 108 * (index - 4.5f), 300)).WithZ(GetDepth(index));

    private static Vector3 GetPlaceInColumn(int index) => Stage.ToWorld((330, 133 + 48 * index)).WithZ(GetDepth(index));

    /// <summary>On their way between row and column cells slide over each other.</summary>
    private static float GetDepth(int index) => -0.01f * index;
}
