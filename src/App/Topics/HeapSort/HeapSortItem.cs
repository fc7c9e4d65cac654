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
    public Color Color { set => Tweens.TintSpriteAtSpeed(inColumn, null, inColumn.Color, value, 10); }

    public Animation Show() => Animations.Together(Tweens.FadeTo(inRow, 1, 1), Tweens.FadeTo(index, 1, 1));

    /// <summary>Lets the cell of the column recede or brings it back.</summary>
    public Animation Dim(float alpha) => Tweens.FadeTo(inColumn, alpha, 4);

    public Animation MoveToRow(Vector3 place) => MoveTo(place, IndexBelow, from: inColumn, to: inRow);

    public Animation MoveToColumn(Vector3 place) => MoveTo(place, IndexAtLeft, from: inRow, to: inColumn);

    private Animation MoveTo(Vector3 place, Vector3 indexPlace, ArrayCell from, ArrayCell to) => Animations.Together(
        AppUtils.MoveToRoutine(Object, place, 2),
        done => AppUtils.MoveLocalToWithProgress(index, indexPlace, 0.5f, null, done),
        Tweens.FadeTo(from, 0, 2),
        Tweens.FadeTo(to, 1, 2));
}
