namespace Merovane.App.Topics.SearchTrees;

/// <summary>A node with two children is gone, and the node with the next larger key has its place.</summary>
/// <param name="SuccessorChildKey">The right child of the successor, which follows into the successor's old place.</param>
public sealed record NodeReplacedBySuccessorEvent(int Key, int SuccessorKey, int SuccessorChildKey, bool IsSuccessorDirectChild) : TreeEvent;
