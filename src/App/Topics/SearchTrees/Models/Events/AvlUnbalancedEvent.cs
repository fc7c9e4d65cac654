namespace Merovane.App.Topics.SearchTrees;

/// <summary>One side of a node is two rows higher than the other.</summary>
/// <param name="RotationType">What follows to mend it.</param>
public sealed record AvlUnbalancedEvent(int Key, int Balance, RotationType RotationType) : TreeEvent;
