using System.Collections.Immutable;

namespace Merovane.App.Topics.SearchTrees;

/// <summary>All that is marked on a red-black tree while it explains itself.</summary>
public sealed record RedBlackMarks
{
    public ImmutableDictionary<int, NodeLabel> Labels { get; init; } = ImmutableDictionary<int, NodeLabel>.Empty;

    /// <summary>The NIL leaves that are seen; some have a letter.</summary>
    public ImmutableDictionary<PathEdge, NodeLabel?> NilLeaves { get; init; } = ImmutableDictionary<PathEdge, NodeLabel?>.Empty;

    /// <summary>The edges that are drawn bold.</summary>
    public IReadOnlyList<PathEdge> Path { get; init; } = [];

    /// <summary>The number of the case that is being repaired; 0 for none. It stays until the letters of the next round are set, or all is in order.</summary>
    public int FixCase { get; init; }

    /// <summary>Puts a letter on the child at an edge, also where that is a NIL leaf.</summary>
    public RedBlackMarks With(TreeModel tree, PathEdge edge, NodeLabel label) => tree.GetChild(edge) is { } node
        ? With(node.Key, label)
        : this with { NilLeaves = NilLeaves.SetItem(edge, label) };

    public RedBlackMarks With(int key, NodeLabel label) => this with { Labels = Labels.SetItem(key, label) };

    /// <summary>Takes all letters away; the NIL leaves stay.</summary>
    public RedBlackMarks WithoutLabels() => this with
    {
        Labels = Labels.Clear(),
        NilLeaves = NilLeaves.ToImmutableDictionary(static leaf => leaf.Key, static _ => (NodeLabel?)null),
    };

    /// <summary>Shows a NIL leaf at every place without a child; letters that are there stay.</summary>
    public RedBlackMarks WithAllNilLeaves(TreeModel tree) => this with
    {
        NilLeaves = tree.GetNodesBreadthFirst()
            .SelectMany(static node => node.GetNilLeaves())
            .ToImmutableDictionary(static edge => edge, edge => NilLeaves.GetValueOrDefault(edge)),
    };

    /// <summary>Shows the NIL leaves of a node as well.</summary>
    public RedBlackMarks WithNilLeavesOf(TreeModelNode node) => this with
    {
        NilLeaves = node.GetNilLeaves().Aggregate(NilLeaves, static (leaves, edge) => leaves.SetItem(edge, null)),
    };
}
