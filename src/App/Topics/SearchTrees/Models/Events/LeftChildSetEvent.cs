namespace Merovane.App.Topics.SearchTrees;

/// <summary>What a rotation has raised hangs under its new parent now, on the left.</summary>
public sealed record LeftChildSetEvent(int ParentKey, int ChildKey) : TreeEvent;
