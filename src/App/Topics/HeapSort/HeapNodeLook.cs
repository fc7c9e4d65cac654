namespace Merovane.App.Topics.HeapSort;

/// <summary>What is known about a node of the heap, as the node shows it.</summary>
public static class HeapNodeLook
{
    public static readonly NodeLook Default = NodeLook.Plain;
    public static readonly NodeLook Checking = NodeLook.Considered;

    /// <summary>No child is larger.</summary>
    public static readonly NodeLook Verified = new(Palette.Done, Badge: Badge.Settled);

    /// <summary>A child is larger.</summary>
    public static readonly NodeLook Wrong = new(Color.FromHex("#FF7156"), Badge: Badge.NotAllowed);
}
