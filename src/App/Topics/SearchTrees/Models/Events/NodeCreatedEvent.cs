namespace Merovane.App.Topics.SearchTrees;

/// <summary>A new node hangs in the tree; the first one has no parent.</summary>
public sealed record NodeCreatedEvent(int ParentKey, int Key) : TreeEvent;
