namespace Merovane.App.Topics.LinkedListLesson;

/// <summary>Says who is at a node while a program walks along the list. It stands between the node and the list's head.</summary>
internal sealed class NodeMarker : PointerPill
{
    private const float FadeTime = 0.2f;

    private static readonly Vector3 OverNode = (0, 47 / Stage.UnitsPerWorldUnit, -0.6f);

    public NodeMarker(string key)
    {
        Text = TextLookup.Get(key);
        PointsDown = true;
        Alpha = 0;
    }

    public Animation ShowAt(ListNode node) => done =>
    {
        WorldPosition = node.WorldPosition + OverNode;
        this.FadeTo(1, FadeTime)(done);
    };

    public Animation GoTo(ListNode node, float delay = 0) => done => this.MoveTo(node.WorldPosition + OverNode, delay: delay)(done);

    public Animation Hide() => this.FadeTo(0, FadeTime);
}
