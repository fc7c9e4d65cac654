namespace Merovane.App;

/// <summary>A row of boxes with their indices, and the values on them. The boxes never move, the values do.</summary>
public sealed class CellRow : Component
{
    private const float DimmedAlpha = 0.25f;
    private const float PartTime = 1 / 3f;
    private const float TurnTime = 1 / 30f;

    private readonly float pitch;
    private readonly ArrayCell[] cells;

    /// <param name="pitch">From one box to the next, in world units.</param>
    /// <param name="values">The values on the boxes, where they can also lie elsewhere.</param>
    public CellRow(int count, float pitch, Vector2 cellSize, ValueSet? values = null)
    {
        this.pitch = pitch;
        cells = [.. Enumerable.Range(0, count).Select(i => new ArrayCell { Name = $"Item {i}", Index = $"{i}", Size = cellSize, Alpha = 0 })];
        for (var i = 0; i < count; i++)
            cells[i].Position = PlaceOf(i);
        Values = values ?? new ValueSet(count, PlaceOf);
        for (var i = 0; i < count; i++)
            Values[i].Alpha = 0;
        Object.AddAll([.. cells, Values]);
    }

    public ValueSet Values { get; }

    public int Count => cells.Length;

    /// <summary>The middle of a box, seen from the middle of the row; there are places beyond both ends, too.</summary>
    public Vector3 PlaceOf(int index) => ((index - (Count - 1) / 2f) * pitch, 0);

    /// <summary>From the left edge of one box to the right edge of another, in stage units.</summary>
    public float LengthOf(int from, int to) => (to - from) * pitch * Stage.UnitsPerWorldUnit + cells[0].Size.X;

    public Animation Show() => Fade(static _ => 1, 0.25f);

    /// <summary>All boxes go, and come again one after another from the left.</summary>
    public Animation ShowInTurn() => done =>
    {
        for (var i = 0; i < Count; i++)
            cells[i].Alpha = Values[i].Alpha = 0;
        Animations.InTurn(Enumerable.Range(0, Count).Select(i => Animations.Together(cells[i].FadeTo(1, TurnTime), Values.At(i, static value => value.FadeTo(1, TurnTime)))))(done);
    };

    /// <summary>Lets all boxes recede that are not looked at.</summary>
    public Animation Focus(Func<int, bool> isInFocus) => Fade(i => isInFocus(i) ? 1 : DimmedAlpha, 0.2f);

    /// <summary>The same with the fields alone: the indices stay.</summary>
    public Animation FocusFields(Func<int, bool> isInFocus) => Animations.Together(Enumerable.Range(0, Count)
        .Select(i => (Index: i, Alpha: isInFocus(i) ? 1 : DimmedAlpha))
        .Select(at => Animations.Together(cells[at.Index].FadeField(at.Alpha, PartTime), Values.At(at.Index, value => value.FadeTo(at.Alpha, PartTime)))));

    /// <summary>Lets the indices recede or come back.</summary>
    public Animation FocusIndices(bool areInFocus) => Animations.Together(cells.Select(cell => cell.FadeStrip(areInFocus ? 1 : DimmedAlpha, PartTime)));

    public Animation Tint(int index, Color color, float seconds = 0.25f) => cells[index].TintTo(color, seconds);

    private Animation Fade(Func<int, float> alphaAt, float seconds) => Animations.Together(Enumerable.Range(0, Count)
        .Select(i => Animations.Together(cells[i].FadeTo(alphaAt(i), seconds), Values.At(i, value => value.FadeTo(alphaAt(i), seconds)))));
}
