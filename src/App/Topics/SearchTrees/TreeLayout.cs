namespace Merovane.App.Topics.SearchTrees;

/// <summary>Where the nodes of a tree stand. The root has its fixed place; each row has half the offset of the one above.</summary>
/// <param name="height">The number of rows that the tree has when the operation is over: the more there are, the lower each one is.</param>
public sealed class TreeLayout(TreeModel tree, int height)
{
    private const float Width = 0.9f * Stage.Width / Stage.UnitsPerWorldUnit;
    private const float SeventhRow = 0.58f;
    private const float FurtherRow = 0.45f;

    private static readonly Vector3 RootPlace = (0, 2.5f);

    // How far each row lies below the one above, in trees of 1 to 6 rows. 0 stands where there can be no such row.
    private static readonly float[][] RowHeights =
    [
        [1, 1, 1, 0.684f, 0.627f, 0.57f],
        [0, 1, 1, 0.924f, 0.847f, 0.77f],
        [0, 1.6f, 1.6f, 1.104f, 1.012f, 0.92f],
        [0, 0, 0.996f, 0.996f, 0.913f, 0.83f],
        [0, 0, 0, 0.843f, 0.843f, 0.63f],
    ];

    public TreeModel Tree => tree;

    public IReadOnlyDictionary<int, Vector3> Places { get; } = Place(tree.Root, height);

    /// <summary>The size of every node.</summary>
    public float Scale => height switch
    {
        < 4 => 1,
        4 => 0.9f,
        5 => 0.8f,
        6 => Width / 32 * 0.9f,
        _ => 0.25f,
    };

    /// <summary>The size of a NIL leaf, which has less room than a node where the rows are full. The tree can be higher now than when the operation is over.</summary>
    public float NilScale => Math.Max(height, tree.Height) switch
    {
        < 5 => Scale,
        5 => 0.53f,
        6 => 0.24f,
        _ => 0.12f,
    };

    /// <summary>What stands on a NIL leaf, if it can be read there.</summary>
    public string NilText => NilScale < 0.5f ? "" : "NIL";

    /// <summary>The width of the edges on a path that is shown. Beside small nodes such edges would run into each other.</summary>
    public float BoldWidth => Scale < 0.5f ? 12 : 24;

    /// <summary>Where a NIL leaf stands.</summary>
    public Vector3 GetPlace(PathEdge leaf)
    {
        var level = tree.GetPathTo(leaf.Key).Count;
        var place = PlaceBelow(Places[leaf.Key], leaf.IsLeft, level, height);
        return leaf.IsLeft ? place : place.WithZ(place.Z - 0.1f);
    }

    public static float GetRowHeight(int level, int height) => level switch
    {
        6 => SeventhRow,
        < 1 or > 6 => FurtherRow,
        _ when height > 0 && RowHeights[level - 1][Math.Min(height, TreeModel.MaxHeight) - 1] is > 0 and var rowHeight => rowHeight,
        _ => throw new NotSupportedException($"treeDepth = {height}"),
    };

    private static Dictionary<int, Vector3> Place(TreeModelNode? root, int height)
    {
        var places = new Dictionary<int, Vector3>();
        if (root is not null)
            PlaceNode(root, RootPlace, 0);
        return places;

        void PlaceNode(TreeModelNode node, Vector3 place, int level)
        {
            places[node.Key] = place;
            foreach (var isLeft in (bool[])[true, false])
                if (node.GetChild(isLeft) is { } child)
                    PlaceNode(child, PlaceBelow(place, isLeft, level + 1, height), level + 1);
        }
    }

    private static Vector3 PlaceBelow(Vector3 parent, bool isLeft, int level, int height)
    {
        var offset = Width / (2 << level);
        // Neighbours in the lowest row can overlap: the right ones lie in front.
        return (parent.X + (isLeft ? -offset : offset), parent.Y - GetRowHeight(level, height), !isLeft && level >= height ? -0.5f : 0);
    }
}
