namespace Merovane.App.Topics.SearchTrees;

/// <summary>Where the nodes of a tree stand. The root has its fixed place; each row has half the offset of the one above.</summary>
/// <param name="height">For how many rows there is room: the more there are, the lower each one is. During an operation the tree can have more.</param>
public sealed class TreeLayout(TreeModel tree, int height)
{
    private const float Width = 0.9f * Stage.Width / Stage.UnitsPerWorldUnit;
    private const float SeventhRow = 0.75f;
    private const float FurtherRow = 0.45f;

    // In stage units: between neighbours that are pushed apart, and the room for three dots between the rims of a new node and its parent.
    private const float LeastGap = 2;
    private const float DottedLine = 27;

    private static readonly Vector3 RootPlace = (0, 2.5f);

    // How far each row lies below the one above, in trees of 1 to 6 rows. 0 stands where there can be no such row.
    private static readonly float[][] RowHeights =
    [
        [1, 1, 1, 0.684f, 0.627f, 0.57f],
        [0, 1, 1, 0.924f, 0.847f, 0.77f],
        [0, 1.6f, 1.6f, 1.104f, 1.012f, 0.92f],
        [0, 0, 0.996f, 0.996f, 0.913f, 0.83f],
        [0, 0, 0, 0.843f, 0.97f, 0.63f],
    ];

    public TreeModel Tree => tree;

    public IReadOnlyDictionary<int, Vector3> Places { get; } = Place(tree.Root, height);

    /// <summary>The size of every node.</summary>
    public float Scale => GetScale(height);

    /// <summary>The size of a NIL leaf, which has less room than a node where the rows are full.</summary>
    public float NilScale => Math.Max(height, tree.Height) switch
    {
        < 5 => Scale,
        5 => 0.53f,
        _ when height > TreeModel.MaxHeight => Scale,
        _ => 0.5f,
    };

    /// <summary>The diameter of letters, balances and badges.</summary>
    public float SignSize => height < TreeModel.MaxHeight ? NodeMark.Size : 24;

    /// <summary>The width of the edges on a path that is shown. Wider ones would stick out behind a small NIL leaf or run into each other.</summary>
    public float BoldWidth => height switch
    {
        < 5 => 24,
        5 => 16,
        _ => 12,
    };

    public TreeSide GetSide(int key) => tree.FindEdgeTo(key) is not { } edge ? TreeSide.Root : edge.IsLeft ? TreeSide.Left : TreeSide.Right;

    /// <summary>Where a NIL leaf stands.</summary>
    public Vector3 GetPlace(PathEdge leaf) => PlaceBelow(Places[leaf.Key], leaf.IsLeft, GetLevel(leaf), height);

    /// <summary>Whether a NIL leaf has no room to lie beside its neighbours.</summary>
    public bool IsUpright(PathEdge leaf) => GetLevel(leaf) >= TreeModel.MaxHeight;

    /// <summary>Where a key hangs before it belongs to the tree: low enough for a dotted line.</summary>
    public Vector3 GetPreviewPlace(int key)
    {
        var place = Places[key];
        if (tree.FindParent(key) is not { } parent)
            return place;
        var (above, way) = (Places[parent.Key], Scale + DottedLine / Stage.UnitsPerWorldUnit);
        var across = place.X - above.X;
        return place with { Y = MathF.Min(place.Y, above.Y - MathF.Sqrt(MathF.Max(0, way * way - across * across))) };
    }

    public static float GetRowHeight(int level, int height) => level switch
    {
        6 => SeventhRow,
        < 1 or > 6 => FurtherRow,
        _ when height > 0 && RowHeights[level - 1][Math.Min(height, TreeModel.MaxHeight) - 1] is > 0 and var rowHeight => rowHeight,
        _ => throw new NotSupportedException($"treeDepth = {height}"),
    };

    private int GetLevel(PathEdge leaf) => tree.GetPathTo(leaf.Key).Count;

    private static float GetScale(int height) => height switch
    {
        < 4 => 1,
        4 => 0.9f,
        5 => 0.8f,
        6 => Width / 32 * 0.9f,
        _ => 0.25f,
    };

    private static Dictionary<int, Vector3> Place(TreeModelNode? root, int height)
    {
        var places = new Dictionary<int, Vector3>();
        List<(TreeModelNode Node, Vector3 Place)> row = root is null ? [] : [(root, RootPlace)];
        for (var level = 1; row.Count > 0; level++)
        {
            foreach (var (node, place) in row)
                places[node.Key] = place;
            row = [.. row.SelectMany(above => new[] { true, false }
                .Where(isLeft => above.Node.GetChild(isLeft) is not null)
                .Select(isLeft => (above.Node.GetChild(isLeft)!, PlaceBelow(above.Place, isLeft, level, height))))];
            // The rows that a tree has for good are wide enough for all.
            if (level >= height)
                row = PushApart(row, GetScale(height) + LeastGap / Stage.UnitsPerWorldUnit);
        }
        return places;
    }

    private static List<(TreeModelNode Node, Vector3 Place)> PushApart(List<(TreeModelNode Node, Vector3 Place)> row, float distance) =>
        [.. row.Zip(Neighbours.PushApart(row.Select(static node => node.Place.X), distance), static (node, x) => (node.Node, node.Place with { X = x }))];

    private static Vector3 PlaceBelow(Vector3 parent, bool isLeft, int level, int height)
    {
        var offset = Width / (2 << level);
        return (parent.X + (isLeft ? -offset : offset), parent.Y - GetRowHeight(level, height));
    }
}
