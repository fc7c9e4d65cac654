namespace Merovane.App.Topics.Graphs;

/// <summary>A graph that a lesson works on, and where all of it stands: middles in stage units.</summary>
public sealed record ExampleGraph(Graph Graph)
{
    /// <summary>One for each vertex.</summary>
    public required IReadOnlyList<Vector2> Places { get; init; }

    /// <summary>One for the weight of each edge, where weights are shown.</summary>
    public IReadOnlyList<Vector2> WeightPlaces { get; init; } = [];

    /// <summary>Where it says that the walk starts, if it does.</summary>
    public Vector2? StartFlag { get; init; }
}
