using SkiaSharp;

namespace Merovane.App;

/// <summary>A piece of a walk: a band that grows from one node to the next one, behind the edges. Where it carries no white line the walk has jumped.</summary>
public sealed class WalkPiece : Figure
{
    internal const float Width = 22.5f;

    private const float BehindEdges = 0.11f;
    private const float HeadGap = 2;

    // How far the band reaches from the middle of its first node. It comes from beneath that one.
    private float front;

    public WalkPiece(Node from, Node to)
    {
        (From, To) = (from, to);
        Position = (0, 0, BehindEdges);
        front = -from.Size.X / 4;
        Object.Add(new WalkHead(this));
    }

    public Node From { get; }

    public Node To { get; }

    public override Box Bounds => LinkDrawing.BoundsOf(Way);

    protected override int Surroundings => Way.GetHashCode();

    internal LinkWay Way => LinkWay.Between(From, To, Object);

    internal float Front => front;

    /// <summary>Leads the walk to the rim of the next node, to which its head points from there.</summary>
    public Animation Arrive() => done => GoOn(Way.Length - Way.ToRadius - HeadGap - WalkHead.Shape.Length)(done);

    /// <summary>Leads the walk on until its head is hidden beneath that node.</summary>
    public Animation Leave() => done => GoOn(Way.Length - Way.ToRadius / 2)(done);

    public override string Describe() => $"walk from {From.Text} to {To.Text}, {front:F1}";

    protected override void Draw(SKCanvas canvas)
    {
        if (front > 0)
            new LinkDrawing(canvas, Way, hasArrow: false).Stroke(0, front, Width, Palette.Look);
    }

    private Animation GoOn(float distance) =>
        this.Go(static at => ref at.front, distance, MathF.Abs(distance - front) / Stage.UnitsPerWorldUnit / Moves.UnitSpeed);
}
