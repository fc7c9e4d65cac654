namespace Merovane.App.Topics.SearchTrees;

/// <summary>The tree is in order again. The first node of a tree and the deletion of the last one end without it.</summary>
public sealed record OperationCompletedEvent : TreeEvent;
