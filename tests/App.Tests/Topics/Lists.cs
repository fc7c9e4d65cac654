namespace Merovane.App.Tests.Topics;

/// <summary>Linked lists, read as a program would.</summary>
internal static class Lists
{
    /// <summary>The texts of all nodes that are reached from a reference.</summary>
    public static string Read(ListReference head)
    {
        var texts = "";
        for (var node = head.Next.Target; node is not null; node = node.Next.Target)
            texts += node.Text;
        return texts;
    }
}
