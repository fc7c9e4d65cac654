namespace Merovane.App.Topics.SearchTrees;

/// <summary>An AVL tree is balanced again. Its first node and the deletion of its last one need no such word.</summary>
public sealed record AvlCompletedEvent(bool IsInsertion) : TreeEvent;
