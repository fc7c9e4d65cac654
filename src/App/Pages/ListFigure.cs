namespace Merovane.App;

/// <summary>A linked list as a page shows it: on a piece of the board, because its links are white.</summary>
public sealed class ListFigure : Component
{
    private const float Margin = 32;
    private const float HeadWidth = 150;
    private const float Pitch = ListRow.Distance * Stage.UnitsPerWorldUnit;

    public ListFigure(params IReadOnlyList<string> values)
    {
        var nodes = values.Select(static (value, i) => new ListNode { Text = value, Position = (Margin + HeadWidth + Pitch * i, Margin) }).ToList();
        for (var i = 1; i < nodes.Count; i++)
            nodes[i - 1].Next.Set(nodes[i]);
        var head = new ListReference("head") { Position = (Margin + 43, Margin + nodes[0].Size.Y / 2) };
        head.Next.Set(nodes[0]);

        Size = (nodes[^1].Position.X + nodes[^1].Size.X + Margin, nodes[0].Size.Y + 2 * Margin);
        Object.Add(new Shape { Size = Size, Radius = 18, Color = Palette.Board });
        Object.AddAll([head, .. nodes]);
    }
}
