namespace Merovane.App.Topics.SearchTrees;

/// <summary>What a rotation has raised hangs under its new parent now, on the right.</summary>
public sealed record RightChildSetEvent(int ParentKey, int ChildKey) : TreeEvent;
