using SkiaSharp;

namespace Merovane.App;

/// <summary>
/// An arrow from its object to a node of a list, wherever both are, so that it follows whoever moves.
/// The look of its object draws it, with a curve that suits the place.
/// </summary>
public sealed class Bend : Component
{
    /// <summary>For links that are no news to the learner any more: they grow as fast as their node appears.</summary>
    public const float ShortTime = 0.25f;

    private const float GrowTime = 0.8f;
    private const float HighlightTime = 0.4f;

    // World units a second.
    private const float Speed = 4.5f;

    // As a share of the way.
    private const float Hop = 0.4f;

    private const float Casing = 5;

    private static readonly ArrowPen Pen = new(3, 22, 26.25f);
    private static readonly ArrowPen HighlightPen = Pen with { Width = 3.75f };
    private static readonly Field<Bend, float> Length = static at => ref at.length;

    private ListNode? target;
    private ListNode? formerTarget;
    private float turn = 1;
    private float length;
    private float hill;
    private float highlight;

    /// <summary>The node it leads to; none while there is no arrow.</summary>
    public ListNode? Target => IsSeen ? target : null;

    /// <summary>Ends in the field where the node's own link begins, not at the node's edge.</summary>
    public bool EndsInside { get; init; }

    internal bool IsSeen => length > 0;

    /// <summary>How much is there of its beginning, which comes first and goes last.</summary>
    internal float Beginning => MathF.Min(1, 10 * length);

    /// <summary>How high it rises over the nodes that it passes, in world units.</summary>
    internal float Hill => hill;

    /// <summary>Where it ends, as its object sees it.</summary>
    internal Vector2 End => turn < 1 ? Between(EndAt(formerTarget!), EndAt(target!), turn) : EndAt(target!);

    /// <summary>Leads to a node at once; to none, and there is no arrow.</summary>
    public void Set(ListNode? node)
    {
        Prepare(node, 0);
        this.Change(Length, node is null ? 0 : 1);
    }

    /// <summary>Grows to a node, at wish over a hill. An arrow that is there already swings over to it.</summary>
    /// <param name="seconds">How long it grows; over a hill twice as long.</param>
    public Animation Aim(ListNode node, float overHill = 0, float seconds = GrowTime) => done =>
    {
        this.Change(static at => ref at.formerTarget, Target);
        Prepare(node, overHill);
        if (formerTarget is null)
        {
            this.Go(Length, 1, overHill > 0 ? 2 * seconds : seconds)(done);
            return;
        }
        this.Change(static at => ref at.turn, 0);
        this.Go(static at => ref at.turn, 1, (EndAt(node) - EndAt(formerTarget)).Length / Stage.UnitsPerWorldUnit / Speed)(done);
    };

    /// <summary>Draws back to where it begins. Then there is no arrow.</summary>
    public Animation Shrink() => this.Go(Length, 0, GrowTime / 2);

    /// <summary>The hill sinks, for nothing stands below it any more.</summary>
    public Animation Flatten() => done => this.Go(static at => ref at.hill, 0, hill / Speed)(done);

    /// <summary>Somebody follows the arrow to its end.</summary>
    public Animation Highlight() => this.Go(static at => ref at.highlight, 1, HighlightTime);

    internal string Describe() => Target is { } node ? $" -> {node.Text}{(hill > 0 ? " over a hill" : "")}{(highlight > 0 ? " highlighted" : "")}" : "";

    /// <summary>The room of the arrow, whose head is wider than its line.</summary>
    internal Box ReachOf(SKPath curve)
    {
        using (curve)
            return Box.FromSkia(curve.Bounds).Grown(Pen.HeadWidth);
    }

    /// <summary>Draws the arrow along a curve that is made for this.</summary>
    internal void Draw(SKCanvas canvas, SKPath curve)
    {
        using var _ = curve;
        using var measure = new SKPathMeasure(curve);
        Pen.Draw(canvas, measure, length * measure.Length, Palette.Paper);
        if (highlight == 0)
            return;
        HighlightPen.Draw(canvas, measure, highlight * measure.Length, Palette.Paper, Casing);
        HighlightPen.Draw(canvas, measure, highlight * measure.Length, Palette.Link);
    }

    /// <summary>Along a row the end hops over the nodes, where a white line could not be seen.</summary>
    private static Vector2 Between(Vector2 from, Vector2 to, float share)
    {
        var way = to - from;
        var height = Hop * MathF.Max(0, MathF.Abs(way.X) - MathF.Abs(way.Y));
        return from + way * share - (0, height * 2 * MathF.Sqrt(share * (1 - share)));
    }

    private void Prepare(ListNode? node, float newHill)
    {
        this.Change(static at => ref at.target, node);
        this.Change(static at => ref at.turn, 1);
        this.Change(static at => ref at.hill, newHill);
    }

    private Vector2 EndAt(ListNode node)
    {
        var box = Object.BoxOf(node);
        return (EndsInside ? box.Right - node.LinkWidth / 2 : box.X, box.Middle.Y);
    }
}
