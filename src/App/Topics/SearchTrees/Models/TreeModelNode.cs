namespace Merovane.App.Topics.SearchTrees;

/// <summary>A node of a search tree with all that hangs below it. It never changes: a changed tree is a new one that shares what stayed.</summary>
/// <param name="IsBlack">Its colour, which means something in red-black trees only.</param>
public sealed record TreeModelNode(int Key, TreeModelNode? Left = null, TreeModelNode? Right = null, bool IsBlack = false)
{
    /// <summary>The number of rows from here down.</summary>
    public int Height => 1 + Math.Max(HeightOf(Left), HeightOf(Right));

    /// <summary>By how many rows the left side is higher than the right one.</summary>
    public int Balance => HeightOf(Left) - HeightOf(Right);

    private PathEdge[] Edges => [new(Key, true), new(Key, false)];

    public static int HeightOf(TreeModelNode? node) => node?.Height ?? 0;

    public TreeModelNode? GetChild(bool isLeft) => isLeft ? Left : Right;

    /// <summary>The edges to its own NIL leaves, of which it has two, one or none.</summary>
    public IEnumerable<PathEdge> GetNilLeaves() => Edges.Where(edge => GetChild(edge.IsLeft) is null);

    /// <summary>The edges of all paths down to the NIL leaves.</summary>
    /// <param name="except">An edge that is left out with everything below it.</param>
    public IEnumerable<PathEdge> GetEdgesBelow(PathEdge? except = null) => Edges
        .Where(edge => edge != except)
        .SelectMany(edge => GetChild(edge.IsLeft)?.GetEdgesBelow(except).Prepend(edge) ?? [edge]);

    /// <summary>The same nodes after this one has turned down to a side. The child on the other side is on top now, and its inner child has changed over to this node.</summary>
    public TreeModelNode Rotate(bool isLeft) => isLeft
        ? Right! with { Left = this with { Right = Right.Left } }
        : Left! with { Right = this with { Left = Left.Right } };

    /// <summary>The node with the next larger key, which takes the place of this one; only nodes with two children need it.</summary>
    public TreeModelNode? FindSuccessor()
    {
        var successor = Left is null ? null : Right;
        while (successor?.Left is { } smaller)
            successor = smaller;
        return successor;
    }
}
