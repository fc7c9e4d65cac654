using Merovane.App.Topics.Graphs;

namespace Merovane.App.Tests.Topics.Graphs;

/// <summary>The slow and simple way to the best path: it tries all that visit no vertex twice.</summary>
internal static class AllPaths
{
    public static int? FindShortest(Graph graph, int start, int end) =>
        From(graph, [start], 0).Where(path => path.Vertices[^1] == end).Min(static path => (int?)path.Length);

    /// <summary>Whether the start can reach a cycle whose weights add up to less than 0.</summary>
    public static bool LeadToNegativeCycle(Graph graph, int start) => From(graph, [start], 0)
        .Select(static path => path.Vertices[^1]).Distinct()
        .Any(first => From(graph, [first], 0).Any(path => graph.Find(path.Vertices[^1], first) is { } last && path.Length + last.Weight < 0));

    public static int LengthOf(Graph graph, IEnumerable<int> path) => path.Zip(path.Skip(1), (from, to) => graph.Find(from, to)!.Weight).Sum();

    private static IEnumerable<(int[] Vertices, int Length)> From(Graph graph, int[] path, int length) =>
        graph.EdgesOf(path[^1]).Where(edge => !path.Contains(edge.To))
            .SelectMany(edge => From(graph, [.. path, edge.To], length + edge.Weight)).Prepend((path, length));
}
