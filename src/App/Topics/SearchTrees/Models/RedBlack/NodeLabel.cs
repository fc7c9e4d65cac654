namespace Merovane.App.Topics.SearchTrees;

/// <summary>What a node is to the one that is being repaired. A letter on the node says it.</summary>
public enum NodeLabel
{
    Current,
    Parent,
    GrandParent,
    Uncle,
    Sibling,
}
