namespace Merovane.App.Topics.TreeTraversal;

/// <summary>
/// A binary tree of at most four levels: fifteen places, numbered level by level, and the values that stand there.
/// Values may be equal, so a node is known by its place.
/// </summary>
public sealed record BinaryTree(IReadOnlyList<int?> Values)
{
    public const int PlaceCount = 15;
    public const int Root = 0;

    public int this[int place] => Values[place] ?? throw new ArgumentException($"Nothing stands at place {place}");

    /// <summary>All places with a node, level by level.</summary>
    public IEnumerable<int> Places => Enumerable.Range(0, PlaceCount).Where(Has);

    public bool Has(int place) => place < Values.Count && Values[place] is not null;

    public int? LeftOf(int place) => Find(2 * place + 1);

    public int? RightOf(int place) => Find(2 * place + 2);

    public IEnumerable<int> ChildrenOf(int place) => new[] { LeftOf(place), RightOf(place) }.OfType<int>();

    public static bool IsLeft(int place) => place % 2 == 1;

    /// <summary>Whether a new node can be put there: below another one.</summary>
    public bool HasRoomAt(int place) => !Has(place) && (place == Root || Has(LevelOrder.ParentOf(place)));

    public BinaryTree With(int place, int value) => new([.. Values.Select((old, index) => index == place ? value : old)]);

    /// <summary>The tree without a node and all below it.</summary>
    public BinaryTree Without(int place) => new([.. Values.Select((old, index) => IsWithin(index, place) ? null : old)]);

    private static bool IsWithin(int place, int top) => place == top || place > top && IsWithin(LevelOrder.ParentOf(place), top);

    private int? Find(int place) => Has(place) ? place : null;
}
