namespace Merovane.App;

/// <summary>
/// The order in which nodes are visited: a band that goes on from each to the next, behind the edges. Where it carries no
/// white line the walk has jumped.
/// </summary>
/// <param name="visited">The look of a node from its visit on.</param>
/// <param name="draw">How the way between two nodes is drawn, if not so: a path may cover the links themselves.</param>
public sealed class WalkedPath(NodeLook visited, Func<Node, Node, Animation>? draw = null) : Component
{
    private const float BehindEdges = 0.11f;
    private const float BandWidth = 22.5f;

    private Node? last;

    /// <summary>Leads the walk to a node and shows that it is visited. The first one only begins the walk.</summary>
    public Animation GoTo(Node node) => done =>
    {
        var way = last is null ? Animations.Nothing : (draw ?? DrawBand)(last, node);
        this.Change(static at => ref at.last, node);
        way.Then(node.ChangeLook(visited))(done);
    };

    private Animation DrawBand(Node from, Node to)
    {
        var way = new Link(from, to) { Width = 0, Position = (0, 0, BehindEdges) };
        Object.Add(way);
        return way.Cover(Palette.Look, BandWidth, from);
    }
}
