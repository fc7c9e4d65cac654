using SkiaSharp;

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

    /// <summary>Whether an arrow is seen to end at a node; one that still grows leads nowhere.</summary>
    public static bool IsPointedAt(World world, ListNode node)
    {
        using var point = new SKBitmap(1, 1);
        using var canvas = new SKCanvas(point);
        var edge = node.StageBounds;
        world.Draw(canvas, SKMatrix.CreateTranslation(6 - edge.X, -edge.Middle.Y));
        return point.GetPixel(0, 0) == Palette.Paper.ToSkia();
    }
}
