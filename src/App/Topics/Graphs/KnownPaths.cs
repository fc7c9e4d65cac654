namespace Merovane.App.Topics.Graphs;

/// <summary>The shortest paths found so far: how far each vertex is from the start, and from which vertex its path comes.</summary>
public sealed class KnownPaths
{
    /// <summary>The distance of a vertex to which no path is known. No path on a stage is nearly as long.</summary>
    public const int Infinity = 1_000_000;

    private readonly int[] distances;
    private readonly int?[] predecessors;

    public KnownPaths(int count, int start)
    {
        distances = new int[count];
        predecessors = new int?[count];
        System.Array.Fill(distances, Infinity);
        distances[start] = 0;
    }

    public int DistanceTo(int vertex) => distances[vertex];

    /// <summary>Whether an edge leads to its end on a shorter way; an equally long one is none.</summary>
    public bool IsShorter(GraphEdge edge) =>
        distances[edge.From] != Infinity && distances[edge.From] + edge.Weight < distances[edge.To];

    /// <summary>Keeps the path over an edge if it is shorter.</summary>
    public EdgeCheck Check(GraphEdge edge)
    {
        var old = distances[edge.To];
        if (IsShorter(edge))
            (distances[edge.To], predecessors[edge.To]) = (distances[edge.From] + edge.Weight, edge.From);
        return new EdgeCheck(edge, distances[edge.From], old, distances[edge.To], predecessors[edge.To]);
    }

    /// <summary>The vertices on the path, start and end too; none if there is no path.</summary>
    public IReadOnlyList<int> PathTo(int vertex)
    {
        if (distances[vertex] == Infinity)
            return [];
        List<int> path = [vertex];
        while (predecessors[path[^1]] is { } previous)
            path.Add(previous);
        path.Reverse();
        return path;
    }

    /// <summary>The cycle in which the way back from a vertex ends, in the direction of its edges; none if it ends at the start.</summary>
    public IReadOnlyList<int> FindCycleBefore(int vertex)
    {
        // After as many steps as there are vertices the way is on the cycle.
        for (var i = 0; i < distances.Length; i++)
            if (predecessors[vertex] is { } previous)
                vertex = previous;
            else
                return [];
        List<int> cycle = [vertex];
        while (predecessors[cycle[^1]] is { } previous && previous != vertex)
            cycle.Add(previous);
        cycle.Reverse();
        return cycle;
    }
}
