namespace Merovane.App.Topics.HashTable;

/// <summary>
/// A hash table of five slots. The keys that lead to the same slot form a chain there, the newest first.
/// A table never changes: whoever puts or removes an element gets another one.
/// </summary>
public sealed class HTable(params IReadOnlyList<ChemicalElement> elements)
{
    public const int SlotCount = 5;

    public bool IsEmpty => elements.Count == 0;

    public bool IsFull => elements.Count == ChemicalElement.All.Count;

    /// <summary>The slot of a key. Without its sign a hash leaves no negative remainder.</summary>
    public static int GetIndex(string key) => (KeyHash.Compute(key) & int.MaxValue) % SlotCount;

    public bool Contains(ChemicalElement element) => elements.Contains(element);

    public IReadOnlyList<ChemicalElement> GetChain(int slot) => [.. elements.Where(element => GetIndex(element.Symbol) == slot)];

    public HTable PutAtStart(ChemicalElement element) => new([element, .. elements]);

    public HTable Remove(ChemicalElement element) => new([.. elements.Where(other => other != element)]);
}
