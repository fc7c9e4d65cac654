namespace Merovane.App.Topics.SearchTrees;

/// <summary>Where a node hangs, seen from its parent.</summary>
public enum TreeSide
{
    Root,
    Left,
    Right,
}
