using System.Numerics;

namespace Merovane.App;

/// <summary>Spreads the nodes of a binary tree that are numbered level by level, from left to right.</summary>
public static class LevelOrder
{
    /// <summary>The level of a node and its place there, as a share of the tree's whole width.</summary>
    public static (int Level, float Share) Locate(int index)
    {
        var level = BitOperations.Log2((uint)index + 1);
        var slots = 1 << level;
        return (level, (index + 1 - slots + 0.5f) / slots);
    }

    public static int ParentOf(int index) => (index - 1) / 2;
}
