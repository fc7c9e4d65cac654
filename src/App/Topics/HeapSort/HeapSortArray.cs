namespace Merovane.App.Topics.HeapSort;

/// <summary>The array that is sorted: ten cells in a row or, while the tree is seen, in a column beside it.</summary>
public sealed class HeapSortArray : Component
{
    public const int Length = 10;

    /// <summary>The size of values on the nodes and in the column, compared with that in the row.</summary>
    public const float SmallScale = 0.62f;

    private const float DimAlpha = 0.1f;

    private static readonly float BracketX = Stage.ToWorld((260 - Bracket.Gap, 0)).X;

    private readonly HeapSortItem[] items;
    private bool isColumn;

    public HeapSortArray()
    {
        items = [.. Enumerable.Range(0, Length).Select(i => new HeapSortItem(i) { Position = GetPlaceInRow(i) })];
        Values = new ValueSet(Length, PlaceOf, 1, Palette.Paper) { Name = "Values" };
        for (var i = 0; i < Length; i++)
            Values[i].Alpha = 0;
        Object.AddAll([.. items, Values, SortedBracket]);
    }

    public ValueSet Values { get; }

    /// <summary>At the end of the column, beside the values that have their final places.</summary>
    public Bracket SortedBracket { get; } = new() { Name = "Bracket", Side = BracketSide.Left, Alpha = 0 };

    public Animation Show() => ForAll(i => Animations.Together(items[i].Show(), Values.At(i, static value => value.FadeTo(1, 0.33f))));

    public Animation MoveToRow() => Move(isColumn: false);

    public Animation MoveToColumn() => Move(isColumn: true);

    public Vector3 PlaceOf(int index) => isColumn ? GetPlaceInColumn(index) : GetPlaceInRow(index);

    /// <summary>Marks the cells from an index on as sorted.</summary>
    public Animation ShowSortedBracket(int from)
    {
        var (first, last) = (GetPlaceInColumn(from).Y, GetPlaceInColumn(Length - 1).Y);
        return SortedBracket.Embrace((BracketX, (first + last) / 2), (first - last) * Stage.UnitsPerWorldUnit + HeapSortItem.HeightInColumn);
    }

    /// <summary>Lets the column recede behind the values on their way.</summary>
    public void DimBehind(int[] flying) => Dim(DimAlpha, i => flying.Contains(i) ? 1 : DimAlpha);

    public void UnDim() => Dim(1, static _ => 1);

    public void SetColors(Func<int, Color> colorOf)
    {
        for (var i = 0; i < Length; i++)
            items[i].Color = colorOf(i);
    }

    private Animation Move(bool isColumn) => Animations.AtOnce(() => this.Change(static at => ref at.isColumn, isColumn)).Then(ForAll(i => Animations.Together(
        items[i].MoveTo(isColumn, isColumn ? GetPlaceInColumn(i) : GetPlaceInRow(i)),
        Values.At(i, value => Animations.Together(value.MoveTo(PlaceOf(i), 2), value.ScaleTo(isColumn ? SmallScale : 1))))));

    private void Dim(float cellAlpha, Func<int, float> valueAlpha) =>
        ForAll(i => Animations.Together(items[i].Dim(cellAlpha), Values.At(i, value => Animations.AtOnce(() => value.Alpha = valueAlpha(i))))).Play();

    private static Animation ForAll(Func<int, Animation> animate) => Animations.Together(Enumerable.Range(0, Length).Select(animate));

    private static Vector3 GetPlaceInRow(int index) => Stage.ToWorld((667 + 108 * (index - 4.5f), 300)).WithZ(GetDepth(index));

    private static Vector3 GetPlaceInColumn(int index) => Stage.ToWorld((330, 133 + 48 * index)).WithZ(GetDepth(index));

    /// <summary>On their way between row and column cells slide over each other.</summary>
    private static float GetDepth(int index) => -0.01f * index;
}
