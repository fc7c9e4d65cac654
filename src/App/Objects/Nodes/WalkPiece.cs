using SkiaSharp;

namespace Merovane.App;

/// <summary>
/// A piece of a walk: a band that grows from one node to the next one, behind the edges. Where it carries no white line
/// the walk has jumped. A jump makes a bow around other nodes, or it would seem to visit them.
/// </summary>
public sealed class WalkPiece : Figure
{
    internal const float Width = 22.5f;

    private const float BehindEdges = 0.11f;
    private const float HeadGap = 2;
    private const float LeastDistance = 6;
    private const int StretchCount = 16;

    // How far the middle of a jump can lie aside.
    private static readonly float[] Bows = [0, 20, -20, 40, -40, 60, -60, 80, -80];

    // How far the band reaches from the middle of its first node. It comes from beneath that one.
    private float front;
    private float bow;

    public WalkPiece(Node from, Node to)
    {
        (From, To) = (from, to);
        Position = (0, 0, BehindEdges);
        front = -from.Size.X / 4;
        Object.Add(new WalkHead(this));
    }

    public Node From { get; }

    public Node To { get; }

    public override Box Bounds => LinkDrawing.BoundsOf(Way).Grown(MathF.Abs(bow));

    protected override int Surroundings => Way.GetHashCode();

    internal LinkWay Way => LinkWay.Between(From, To, Object);

    internal float Front => front;

    /// <summary>Leads the walk to the rim of the next node, to which its head points from there.</summary>
    public Animation Arrive() => done =>
    {
        bow = FindBow();
        GoOn(Way.Length - Way.ToRadius - HeadGap - WalkHead.Shape.Length)(done);
    };

    /// <summary>Leads the walk on until its head is hidden beneath that node.</summary>
    public Animation Leave() => done => GoOn(Way.Length - Way.ToRadius / 2)(done);

    public override string Describe() => $"walk from {From.Text} to {To.Text}, {front:F1}{(bow == 0 ? "" : $" bow {bow}")}";

    /// <summary>The place at a distance on the way; the bow does not count.</summary>
    internal Vector2 At(float distance) => At(distance / Way.Length, bow);

    protected override void Draw(SKCanvas canvas)
    {
        if (front <= 0)
            return;
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. Enumerable.Range(0, StretchCount + 1).Select(i => At(front * i / StretchCount)).Select(static point => new SKPoint(point.X, point.Y))], false);
        using var band = builder.Detach();
        canvas.DrawPath(band, Paints.Stroke(Palette.Look, 1, Width, SKStrokeCap.Butt));
    }

    private Vector2 At(float share, float bow)
    {
        var (way, aside) = (Way.To - Way.From, 4 * share * (1 - share) * bow / Way.Length);
        return Way.From + way * share + new Vector2(way.Y, -way.X) * aside;
    }

    /// <summary>Whatever follows an edge stays on it.</summary>
    private float FindBow()
    {
        var board = From.Object.Parent!;
        if (board.FindAll<Link>().Exists(link => (link.From, link.To) == (From, To) || (link.From, link.To) == (To, From)))
            return 0;
        var others = board.FindAll<Node>().Where(node => node != From && node != To).Select(node => LinkWay.Between(From, node, Object)).ToList();
        // Of two equal ones the bow towards the middle of the stage is better: the dock would hide the other one.
        var middle = new Vector2(Stage.Width / 2, Stage.Height / 2) - Stage.ToStage(Object.WorldPosition);
        return Bows.OrderBy(MathF.Abs).ThenBy(bow => (At(0.5f, bow) - middle).Length)
            .MinBy(bow => others.Sum(other => MathF.Max(0, other.ToRadius + Width / 2 + LeastDistance - DistanceTo(other.To, bow))));
    }

    private float DistanceTo(Vector2 node, float bow) =>
        Enumerable.Range(1, StretchCount - 1).Min(i => (node - At((float)i / StretchCount, bow)).Length);

    private Animation GoOn(float distance) =>
        this.Go(static at => ref at.front, distance, MathF.Abs(distance - front) / Stage.UnitsPerWorldUnit / Moves.UnitSpeed);
}
