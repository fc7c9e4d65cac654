namespace Merovane.App.Topics.SearchTrees;

/// <summary>A node turns down to a side, and a child of it rises.</summary>
/// <param name="IsRoot">Whether the pivot becomes the root of the whole tree.</param>
/// <param name="PivotKey">The child that rises.</param>
public sealed record RotationEvent(bool IsRoot, int Key, int PivotKey, bool IsLeft) : TreeEvent;
