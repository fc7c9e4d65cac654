using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.HashTable;

/// <summary>The hash table as it is seen: its slots below each other, each with its chain.</summary>
public sealed class HashBoard : Component
{
    private const float DimmedAlpha = 0.15f;

    private static readonly float[] Heights = [2.649f, 1.502f, 0.355f, -0.809f, -1.939f];

    private readonly IReadOnlyList<HashRow> rows;

    public HashBoard()
    {
        rows = [.. Heights.Select(static (height, slot) => new HashRow(slot) { Position = (0, height) })];
        Object.AddAll(rows.Select(static row => row.Object));
    }

    /// <summary>Hears a click on an item; without it items cannot be clicked.</summary>
    public Action<ChemicalElement>? ItemClicked { get; set; }

    /// <summary>How high the middle of a slot stands, in world units.</summary>
    public static float HeightOf(int slot) => Heights[slot];

    /// <summary>Fills the table before anybody sees it.</summary>
    public void Fill(HTable table)
    {
        for (var slot = 0; slot < HTable.SlotCount; slot++)
            foreach (var element in table.GetChain(slot).Reverse())
                PutAtStart(element).Play();
    }

    public Animation PutAtStart(ChemicalElement element) => done => RowOf(element).PutAtStart(new HashItem(element) { Clicked = ItemClicked })(done);

    public Animation Remove(ChemicalElement element) => done => RowOf(element).Remove(this[element])(done);

    /// <summary>All other slots recede.</summary>
    public Animation Focus(Func<int, bool> isInFocus) => Together(rows.Select((row, slot) => row.FadeTo(isInFocus(slot) ? 1 : DimmedAlpha)));

    public HashItem this[ChemicalElement element] => RowOf(element).Items.First(item => item.Element == element);

    private HashRow RowOf(ChemicalElement element) => rows[HTable.GetIndex(element.Symbol)];
}
