namespace Merovane.App.Topics.HeapSort;

/// <summary>What is known about a node of the heap.</summary>
public enum HeapNodeState
{
    Default,
    Checking,

    /// <summary>No child is larger.</summary>
    Verified,

    /// <summary>A child is larger.</summary>
    Wrong,
}
