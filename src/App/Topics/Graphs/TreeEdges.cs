namespace Merovane.App.Topics.Graphs;

/// <summary>How an edge looks that belongs to a spanning tree, on any board.</summary>
public static class TreeEdges
{
    private const float Width = 37.5f;
    private const float Speed = 8;

    /// <summary>Lets the edge join the tree: a broad band grows from its middle to both ends.</summary>
    public static Animation JoinTree(this Link edge) => edge.Cover(Palette.TreeEdge, Width, Speed);
}
