namespace Merovane.App.Topics.SearchTrees;

/// <summary>A node with two children is gone, and the node with the next larger key has its place.</summary>
/// <param name="SuccessorChildKey">The child that follows into the successor's old place; a direct child brings its own children along instead.</param>
public sealed record NodeReplacedBySuccessorEvent(int Key, int SuccessorKey, int SuccessorChildKey, bool IsSuccessorDirectChild) : TreeEvent;
