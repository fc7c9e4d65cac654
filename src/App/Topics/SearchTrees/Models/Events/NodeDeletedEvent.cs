namespace Merovane.App.Topics.SearchTrees;

/// <summary>A node with at most one child is gone, and the child has its place.</summary>
public sealed record NodeDeletedEvent(int Key, int ChildKey) : TreeEvent;
