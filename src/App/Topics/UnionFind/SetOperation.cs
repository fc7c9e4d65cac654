using Merovane.App.Topics.Graphs;

namespace Merovane.App.Topics.UnionFind;

/// <summary>A union or a find, with all its steps.</summary>
/// <param name="Elements">The names of the two elements whose sets are united, or of the one whose root is found.</param>
/// <param name="Steps">What the learner sees of it.</param>
/// <param name="After">The sets that it leaves.</param>
public sealed record SetOperation(string[] Elements, StepTable Steps, DisjointSets After)
{
    /// <summary>What it is called while it runs.</summary>
    public string Title => TitleOf(Elements);

    public Operation LogEntry => Elements.Length == 2 ? UnionOf(Elements[0], Elements[1]) : new("find_operations_activity_item", [.. Elements]);

    public static string TitleOf(string[] elements) =>
        TextLookup.FormatPlain(elements.Length == 2 ? "union_operation_label" : "find_operation_label", [.. elements]);

    public static Operation UnionOf(string first, string second) => new("union_operations_activity_item", first, second);
}
