namespace Merovane.App.Topics.TreeTraversal;

/// <summary>All fifteen places of a tree on a piece of the board, also the empty ones. Its object's box is 960 by 341.</summary>
public sealed class TreeEditor : Component
{
    private const float NodeSize = 60;
    private const float LockedAlpha = 0.3f;

    private readonly Node[] nodes;
    private readonly Picture[] pluses;
    private readonly ShakeComponent[] shakers;
    private readonly Link?[] links;

    public TreeEditor()
    {
        Size = (960, 341);
        Object.Attach(new Shape { Color = Palette.Board, Radius = 18 });
        var places = Enumerable.Range(0, BinaryTree.PlaceCount).ToArray();
        nodes = [.. places.Select(CreateNode)];
        pluses = Array.ConvertAll(nodes, CreatePlus);
        shakers = Array.ConvertAll(nodes, static node => node.Object.Attach(new ShakeComponent { Amplitude = 8 }));
        links = [.. places.Select(place => place == BinaryTree.Root ? null : new Link(nodes[LevelOrder.ParentOf(place)], nodes[place]))];
        Object.AddAll([.. links.OfType<Link>(), .. nodes]);
    }

    /// <summary>Tells which place was clicked.</summary>
    public required Action<int> Clicked { get; init; }

    /// <summary>Shows a tree with the places where it can grow, or with all that can be removed.</summary>
    public void Show(BinaryTree tree, int? chosen, bool isRemoving)
    {
        foreach (var (place, node) in nodes.Index())
        {
            var (isThere, hasRoom) = (tree.Has(place), tree.HasRoomAt(place));
            var badge = isRemoving && place != BinaryTree.Root ? Badge.Delete : Badge.None;
            node.Text = isThere ? $"{tree[place]}" : "";
            node.Look = (place == chosen ? NodeLook.Considered : NodeLook.Plain) with { Badge = badge };
            node.Alpha = isThere || hasRoom ? 1 : LockedAlpha;
            node.IsActive = isThere || !isRemoving;
            node.Clicked = isRemoving && place == BinaryTree.Root ? null : () => Clicked(place);
            pluses[place].IsActive = hasRoom;
            links[place]?.Alpha = isThere ? 1 : LockedAlpha;
            links[place]?.IsActive = node.IsActive;
        }
    }

    /// <summary>Draws the eye to a place.</summary>
    public void Shake(int place) => shakers[place].StartShaking();

    private Node CreateNode(int place)
    {
        var (level, share) = LevelOrder.Locate(place);
        return new()
        {
            Name = $"Place {place}",
            Size = (NodeSize, NodeSize),
            Position = (56 + 848 * share - NodeSize / 2, 49 + 82 * level - NodeSize / 2),
        };
    }

    private static Picture CreatePlus(Node node)
    {
        var plus = new Picture { Source = "Icons/plus", Tint = Palette.Blue, LineWidth = 7, Position = (15, 15), Size = (30, 30) };
        node.Object.Add(plus);
        return plus;
    }
}
