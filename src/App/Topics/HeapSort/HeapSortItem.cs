namespace Merovane.App.Topics.HeapSort;

/// <summary>One cell of the array. It stands in the row or, flatter and with its index on the left, in the column beside the tree.</summary>
public sealed class HeapSortItem : Component
{
    public const float HeightInColumn = 44;

    private static readonly Vector3 IndexBelow = (0, -65 / Stage.UnitsPerWorldUnit);
    private static readonly Vector3 IndexAtLeft = (-0.74f, 0);

    private readonly ArrayCell inRow = new() { Size = (96, 100), Alpha = 0 };
    private readonly ArrayCell inColumn = new() { Size = (80, HeightInColumn), Strip = CellStrip.Left, Alpha = 0 };
    private readonly Label index = new() { Style = TextRoles.SmallLabel, Color = Palette.Index, Position = IndexBelow, Alpha = 0 };

    public HeapSortItem(int index)
    {
        Name = $"Item {index}";
        this.index.Text = $"{index}";
        Object.AddAll([inRow, inColumn, this.index]);
    }

    /// <summary>The colour of the cell in the column.</summary>
    public Color Color { set => inColumn.TintTo(value).Play(); }

    public Animation Show() => Animations.Together(inRow.FadeTo(1, 0.33f), index.FadeTo(1, 0.33f));

    /// <summary>Lets the cell of the column recede or brings it back.</summary>
    public Animation Dim(float alpha) => inColumn.FadeTo(alpha, 0.08f);

    public Animation MoveTo(bool isColumn, Vector3 place) => Animations.Together(
        Moves.MoveTo(this, place, 2),
        index.MoveTo(isColumn ? IndexAtLeft : IndexBelow, 0.5f),
        inRow.FadeTo(isColumn ? 0 : 1, 0.17f),
        inColumn.FadeTo(isColumn ? 1 : 0, 0.17f));
}
