using static Merovane.Engine.Animations;

namespace Merovane.App;

/// <summary>
/// List nodes side by side, with the head of their list and perhaps a tail. The row knows who stands where;
/// who leads to whom is a matter of the nodes and their links, and whoever builds a list changes both.
/// </summary>
public sealed class ListRow : Component
{
    /// <summary>From the middle of a node to that of the next one; then the link between them is straight.</summary>
    public const float Distance = 2.75f;

    private const float Speed = 0.5f;
    private const float Delay = 0.1f;

    private static readonly Vector3 Below = (0, -2);
    private static readonly Vector3 AboveNode = (0, 2, -0.5f);
    // Straight above the link that changes next.
    private static readonly Vector3 AboveLink = (0.477f, 2, -0.5f);

    private readonly Line line = new(PlaceOf) { Speed = Speed, Delay = Delay };

    public ListRow() => Object.AddAll([line, Head]);

    public IReadOnlyList<ListNode> Nodes => [.. line.Order.Cast<ListNode>()];

    public ListReference Head { get; } = new("head");

    /// <summary>The reference to the last node, in lists that have one.</summary>
    public ListReference? Tail
    {
        get;
        init
        {
            field = value;
            if (value is not null)
                Object.Add(value);
        }
    }

    /// <summary>Puts a whole list here at once, each node linked to the next.</summary>
    public void Set(params IReadOnlyList<ListNode> nodes)
    {
        line.Set(nodes);
        for (var i = 0; i < nodes.Count; i++)
            nodes[i].Next.Set(i + 1 < nodes.Count ? nodes[i + 1] : null);
        Place(Head, nodes.FirstOrDefault());
        Place(Tail, nodes.LastOrDefault());
    }

    /// <summary>Shows a node below the place that it will take in the row.</summary>
    public Animation Present(int index, ListNode node) => done =>
    {
        line.Object.Add(node);
        node.Position = PlaceOf(index, line.Order.Count + 1) + Below;
        node.Alpha = 0;
        node.FadeTo(1)(done);
    };

    /// <summary>The row makes room, and the node rises into it.</summary>
    public Animation Insert(int index, ListNode node) => done =>
    {
        var after = line.Order.Count - index;
        // Beside the row there is room at once.
        var wait = index == 0 || after == 0 ? 0 : Math.Max(index, after) * Delay;
        Together(line.Insert(index, node), Rise(node, wait), Follow(index, after))(done);
    };

    /// <summary>The row closes up over a node that is not seen any more.</summary>
    public Animation Remove(ListNode node) => done =>
    {
        var index = line.IndexOf(node);
        Together(line.Remove(node), Follow(index, line.Order.Count - index - 1))(done);
    };

    /// <summary>The head or the tail goes to the node to which its arrow leads by now.</summary>
    public Animation Follow(ListReference reference) => Follow(reference, 0.75f, 0);

    /// <summary>Once the nodes are on their way, head and tail take their own step. Their arrows never leave their nodes.</summary>
    private Animation Follow(int before, int after) => Together(Follow(Head, Speed, before * Delay), Tail is null ? Nothing : Follow(Tail, Speed, after * Delay));

    private Animation Follow(ListReference reference, float speed, float delay) => done =>
    {
        if (reference.Next.Target is { } node)
            reference.MoveTo(PlaceOver(reference, node), speed, delay)(done);
        else
            done();
    };

    private Animation Rise(ListNode node, float wait) => done => node.MoveTo(line.PlaceOf(line.IndexOf(node)), Speed, wait)(done);

    private void Place(ListReference? reference, ListNode? node)
    {
        reference?.Next.Set(node);
        if (reference is not null && node is not null)
            reference.Position = PlaceOver(reference, node);
    }

    private Vector3 PlaceOver(ListReference reference, ListNode node) =>
        line.PlaceOf(line.IndexOf(node)) + (reference == Head ? AboveNode : AboveLink);

    private static Vector3 PlaceOf(int index, int count) => (Distance * (index - (count - 1) / 2f), 0);
}
