namespace Merovane.App.Topics.Graphs;

/// <summary>What came of the question whether an edge makes the path to its end shorter.</summary>
/// <param name="DistanceOfStart">How far the edge's own start is from that of the paths.</param>
/// <param name="Predecessor">From where the path to the edge's end comes now; none if no path is known.</param>
public readonly record struct EdgeCheck(GraphEdge Edge, int DistanceOfStart, int OldDistance, int NewDistance, int? Predecessor)
{
    public bool IsShorter => NewDistance < OldDistance;
}
