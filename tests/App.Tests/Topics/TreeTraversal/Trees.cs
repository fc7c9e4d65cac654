using Merovane.App.Topics.TreeTraversal;

namespace Merovane.App.Tests.Topics.TreeTraversal;

/// <summary>Trees of all shapes, written level by level; "-" is an empty place.</summary>
internal static class Trees
{
    public const string Usual = "7 24 62 92 11 76 13 1 9 84 53 72 33 32 83";

    /// <summary>The usual one, a root alone, a chain to either side, only children, equal values, and random ones.</summary>
    public static IEnumerable<BinaryTree> All =>
    [
        .. new[] { Usual, "5", "4 3 - 2 - - - 1", "4 - 3 - - - 2 - - - - - - - 1", "6 4 - - 5 - - - - 3", "5 5 5 5 5 5 5 5 5 5 5 5 5 5 5", "5 5 5 - 5 5" }.Select(Read),
        .. Enumerable.Range(0, 20).Select(static seed => RandomTree.Create(new Random(seed))),
    ];

    public static BinaryTree Read(string values) =>
        new([.. values.Split(' ').Select(static value => value == "-" ? (int?)null : int.Parse(value)).Concat(new int?[15]).Take(15)]);
}
