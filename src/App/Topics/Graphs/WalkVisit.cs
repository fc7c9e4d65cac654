namespace Merovane.App.Topics.Graphs;

/// <summary>A walk has come to a vertex.</summary>
/// <param name="Last">The vertex visited just before; none for the first one.</param>
/// <param name="From">The vertex whose neighbour it is; none for the first one.</param>
/// <param name="Next">The neighbour that comes next; none where a vertex must leave the stack or the queue first.</param>
public readonly record struct WalkVisit(int Vertex, int? Last, int? From, int? Next);
