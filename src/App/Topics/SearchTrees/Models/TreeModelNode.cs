namespace Merovane.App.Topics.SearchTrees;

/// <summary>A node of a search tree with all that hangs below it. It never changes: a changed tree is a new one that shares what stayed.</summary>
/// <param name="IsBlack">Its colour, which means something in red-black trees only.</param>
public sealed record TreeModelNode(int Key, TreeModelNode? Left = null, TreeModelNode? Right = null, bool IsBlack = false)
{
    /// <summary>The number of rows from here down.</summary>
    public int Height => 1 + Math.Max(HeightOf(Left), HeightOf(Right));

    /// <summary>By how many rows the left side is higher than the right one.</summary>
    public int Balance => HeightOf(Left) - HeightOf(Right);

    public static int HeightOf(TreeModelNode? node) => node?.Height ?? 0;

    /// <summary>The child that rises when this node is turned down to a side: the one on the other side.</summary>
    public TreeModelNode? GetPivot(bool isLeft) => isLeft ? Right : Left;

    /// <summary>The same nodes with the pivot on top. Its inner child changes over to this node.</summary>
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
