namespace Merovane.App.Topics.SearchTrees;

/// <summary>The way from a node to its left or right child. Where there is no child, it names the NIL leaf.</summary>
public readonly record struct PathEdge(int Key, bool IsLeft);
