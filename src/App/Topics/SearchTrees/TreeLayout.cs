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
            var offset = Width / (4 << level);
            if (node.Left is not null)
                PlaceNode(node.Left, PlaceBelow(place, -offset, level + 1), level + 1);
            // Neighbours in the lowest row can overlap.
            if (node.Right is not null)
                PlaceNode(node.Right, PlaceBelow(place, offset, level + 1).WithZ(level + 1 >= height ? -0.5f : 0), level + 1);
        }

        Vector3 PlaceBelow(Vector3 parent, float offset, int level) => (parent.X + offset, parent.Y - GetRowHeight(level, height));
    }
}
