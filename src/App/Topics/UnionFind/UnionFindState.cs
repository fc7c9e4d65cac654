using Merovane.App.Topics.Graphs;

namespace Merovane.App.Topics.UnionFind;

/// <summary>All that the scene knows beside its board.</summary>
/// <param name="Sets">The sets before the operation that runs; it brings its own with its end.</param>
public sealed record UnionFindState(DisjointSets Sets)
{
    /// <summary>The element whose root stays one when ranks are equal.</summary>
    public int? First { get; init; }

    public int? Second { get; init; }

    /// <summary>What is said while no operation has begun.</summary>
    public LocalizedMessage Message { get; init; } = "uf_initial_message";

    /// <summary>The operation that runs, or an example that stands ready.</summary>
    public SetOperation? Running { get; init; }

    /// <summary>How many steps of it have been played; one that plays counts already.</summary>
    public int Played { get; init; }

    public IReadOnlyList<Operation> Log { get; init; } = [];

    public int StepsLeft => (Running?.Steps.Count ?? 0) - Played;

    public bool CanUnite => Running is null && First is not null && Second is not null;

    /// <summary>Why an element cannot be chosen now, as the key of a hint; none if it can.</summary>
    public string? ExplainRefusal(int element)
    {
        if (Running is not null)
            return StepsLeft > 0 ? "uf_click_next_button" : "uf_click_done_button";
        if (element == First || element == Second)
            return null;
        if (CanUnite)
            return "uf_already_selected_two_nodes";
        return (First ?? Second) is { } other && Sets.AreUnited(other, element) ? "uf_belongs_to_same_sets" : null;
    }

    /// <summary>Chooses an element, in the place that is free, or gives it up.</summary>
    public UnionFindState Toggle(int element) =>
        element == First ? this with { First = null }
        : element == Second ? this with { Second = null }
        : First is null ? this with { First = element }
        : this with { Second = element };
}
