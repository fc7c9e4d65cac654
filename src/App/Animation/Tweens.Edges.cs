namespace Merovane.App;

public static partial class Tweens
{
    private const float EdgeDepth = 0.1f;

    /// <summary>Lets the edge grow out of the middle between two vertices to both of them and names it after them.</summary>
    public static void GrowEdgeFromMiddle(Edge edge, IVertex vertexA, IVertex vertexB, float speed, Action? done = null) =>
        GrowNamedEdgeFromMiddle(edge, null, vertexA, vertexB, speed, EdgeDepth, done);

    public static void GrowNamedEdgeFromMiddle(Edge edge, string? name, IVertex vertexA, IVertex vertexB, float speed, float z, Action? done = null)
    {
        RefuseLoop(vertexA, vertexB);
        edge.Name = name ?? vertexA.Label + vertexB.Label;
        Vector3 a = vertexA.GetPosition(), b = vertexB.GetPosition();
        GrowEdge(edge, VectorMath.Midpoint2D(a, b).ToVector3(z), a.WithZ(z), b.WithZ(z), speed, done);
    }

    /// <summary>Lets the edge grow out of its first vertex to a point.</summary>
    public static void GrowEdgeToPoint(Edge edge, IVertex vertexA, IVertex vertexB, Vector3 point, float speed, Action? done = null)
    {
        RefuseLoop(vertexA, vertexB);
        var from = vertexA.GetPosition().WithZ(EdgeDepth);
        GrowEdge(edge, from, from, point.WithZ(EdgeDepth), speed, done);
    }

    private static void GrowEdge(Edge edge, Vector3 from, Vector3 start, Vector3 end, float speed, Action? done)
    {
        edge.SetStartPosition(from);
        edge.SetEndPosition(from);
        Animations.Together(
            arrived => edge.MoveStartPositionSmoothlyTo(start, speed, arrived),
            arrived => edge.MoveEndPositionSmoothlyTo(end, speed, arrived))(() => done?.Invoke());
    }

    private static void RefuseLoop(IVertex a, IVertex b)
    {
        if (ReferenceEquals(a, b))
            throw new InvalidOperationException($"start vertex == end vertex, {a}, {b}");
    }
}
