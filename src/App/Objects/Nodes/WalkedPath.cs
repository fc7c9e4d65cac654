namespace Merovane.App;

/// <summary>The order in which nodes are visited: a line that goes on from each to the next and points at the last one.</summary>
/// <param name="visited">The look of a node from its visit on.</param>
public sealed class WalkedPath(NodeLook visited) : Component
{
    private Node? last;
    private WalkPiece? newest;

    /// <summary>Leads the walk to a node and shows that it is visited. The first one only begins the walk.</summary>
    public Animation GoTo(Node node) => done =>
    {
        var way = last is null ? Animations.Nothing : GoOn(last, node);
        this.Change(static at => ref at.last, node);
        way.Then(node.ChangeLook(visited))(done);
    };

    private Animation GoOn(Node from, Node to)
    {
        var before = newest?.Leave() ?? Animations.Nothing;
        var piece = new WalkPiece(from, to);
        this.Change(static at => ref at.newest, piece);
        return before.Then(() => Object.Add(piece)).Then(piece.Arrive());
    }
}
