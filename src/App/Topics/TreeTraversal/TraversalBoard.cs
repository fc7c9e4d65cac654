using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.TreeTraversal;

/// <summary>The tree with the marks on its nodes and the path of the walk, and beside it the nodes that are still to come.</summary>
public sealed class TraversalBoard : Component
{
    private const float FadeTime = 20 * World.TickTime;
    private const float MarkHideTime = 0.125f;
    private const float LeafPitch = 128;
    private const int LeafCount = 8;

    private static readonly Vector3 AboveNode = (0, 0.75f);
    private static readonly Vector3 OnNode = (0, 0.6f, -0.1f);

    private readonly SideMark rootMark = new("tree_caption_root", 0) { Name = "Root mark" };
    private readonly SideMark leftMark = new("tree_caption_left", -1) { Name = "Left mark" };
    private readonly SideMark rightMark = new("tree_caption_right", 1) { Name = "Right mark" };
    private readonly BadgeSign movedMark = new(Badge.Settled) { Name = "Moved mark", Alpha = 0 };
    private readonly Dictionary<int, Node> nodes = [];
    private readonly Dictionary<int, Link> links = [];

    private readonly WalkedPath path;

    public TraversalBoard(NodeLook visited)
    {
        path = new(visited);
        Object.AddAll([path, rootMark, leftMark, rightMark, movedMark]);
    }

    public StackDs? Stack { get; init => Object.Add(field = value!); }

    /// <summary>Where nodes lie that are visited only when all are known.</summary>
    public StackDs? Output { get; init => Object.Add(field = value!); }

    public QueueDs? Queue { get; init => Object.Add(field = value!); }

    /// <summary>Where the leftmost node of the lowest row stands on the stage.</summary>
    public float FirstLeaf { get; init; } = 84;

    /// <summary>Lets a tree grow from its root: each node appears when its link has reached it.</summary>
    public Animation Show(BinaryTree tree)
    {
        foreach (var place in tree.Places)
            nodes[place] = new() { Name = $"Node {place}", Text = $"{tree[place]}", Position = PlaceOf(place), Size = (68, 68), Alpha = 0 };
        foreach (var place in tree.Places.Where(static place => place != BinaryTree.Root))
            links[place] = new(nodes[LevelOrder.ParentOf(place)], nodes[place]) { Width = 6, Alpha = 0 };
        Object.AddAll([.. links.Values, .. nodes.Values]);
        return Grow(BinaryTree.Root);

        Animation Grow(int place) => Together([nodes[place].FadeTo(1, FadeTime), .. tree.ChildrenOf(place).Select(child =>
            AtOnce(() => links[child].Alpha = 1).Then(links[child].Grow()).Then(Grow(child)))]);
    }

    public Animation Play(WalkEvent walkEvent)
    {
        var node = nodes[walkEvent.Place];
        return walkEvent.Kind switch
        {
            WalkEventKind.Put => Together(Mark(walkEvent.Place), Queue?.Enqueue(node.Text) ?? Stack!.Push(node.Text)),
            WalkEventKind.Moved => Together(HideMarks(), InTurn(Stack!.Pop(), Output!.Push(node.Text), Show(movedMark, node, OnNode))),
            _ => Together(HideMarks(), movedMark.FadeTo(0, MarkHideTime), (Queue?.Dequeue() ?? (Output ?? Stack!).Pop()).Then(path.GoTo(node))),
        };
    }

    /// <summary>Says what a node is to its parent. There is one mark of each kind, so it leaves the node before.</summary>
    private Animation Mark(int place) => place == BinaryTree.Root
        ? Show(rootMark, nodes[place], AboveNode)
        : Together(rootMark.FadeTo(0, MarkHideTime), Show(BinaryTree.IsLeft(place) ? leftMark : rightMark, nodes[place], AboveNode));

    private Animation HideMarks() => Together(new[] { rootMark, leftMark, rightMark }.Select(static mark => mark.FadeTo(0, MarkHideTime)));

    private static Animation Show(Component mark, Node node, Vector3 place) =>
        InTurn(mark.FadeTo(0, MarkHideTime), AtOnce(() => mark.Position = node.Position + place), mark.FadeTo(1));

    /// <summary>Every parent stands above the middle of its children.</summary>
    private Vector3 PlaceOf(int place)
    {
        var (level, share) = LevelOrder.Locate(place);
        return Stage.ToWorld((FirstLeaf + LeafPitch * (LeafCount * share - 0.5f), 180 + 120 * level));
    }
}
