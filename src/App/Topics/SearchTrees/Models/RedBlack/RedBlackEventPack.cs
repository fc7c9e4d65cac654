namespace Merovane.App.Topics.SearchTrees;

/// <summary>One step in which a red-black tree explains or repairs itself. The colours are those of the tree that is reported with it.</summary>
/// <param name="Key">The key of what is said; without one it is what is said about the change.</param>
/// <param name="Marks">All that is marked after the step.</param>
public sealed record RedBlackEventPack(string? Key, object[] Arguments, RedBlackMarks Marks) : TreeEvent
{
    /// <summary>What happens to the shape of the tree in the same step.</summary>
    public TreeEvent? Change { get; init; }
}
