namespace Merovane.App.Topics.TreeTraversal;

/// <summary>What happens to a node on a walk; the node is known by its place in the tree.</summary>
public readonly record struct WalkEvent(WalkEventKind Kind, int Place);
