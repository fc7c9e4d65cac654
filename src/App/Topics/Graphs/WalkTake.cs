namespace Merovane.App.Topics.Graphs;

/// <summary>A walk has taken a vertex from its stack or queue.</summary>
/// <param name="Current">The vertex whose neighbours have their turn now; none at the end of the walk.</param>
/// <param name="Next">The neighbour that comes next; none where a further vertex must be taken first.</param>
public readonly record struct WalkTake(int Vertex, int? Current, int? Next);
