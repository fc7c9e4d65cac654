namespace Merovane.App.Topics.Graphs;

/// <summary>An edge leads out of the tree to a vertex for which another one may be waiting already. Only the lighter one waits on.</summary>
/// <param name="Waiting">The edge that waited until now.</param>
/// <param name="Place">Where the new edge stands in the queue, counted from the heaviest one; none if the other one stays.</param>
public readonly record struct EdgeOffer(GraphEdge Edge, GraphEdge? Waiting, int? Place);
