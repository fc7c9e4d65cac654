namespace Merovane.App.Topics.SearchTrees;

/// <summary>The rotations that balance a node: one at the node or, before that, one at its higher child.</summary>
public enum RotationType
{
    Left,
    Right,
    LeftRight,
    RightLeft,
}
