using SkiaSharp;

namespace Merovane.App;

/// <summary>
/// A line between two nodes, drawn from rim to rim wherever they are now. Its highlight, its band and its arrow head
/// are parts of it, so nothing shines through when it is dimmed.
/// </summary>
public sealed class Link : Figure
{
    private const float GrowingSpeed = 15;
    private const float HighlightSpeed = 10;

    // How far a line with a head or a highlight reaches to both sides, and how far a dotted one.
    private const float HighlightReach = 20;
    private const float DotReach = 5;

    private static readonly Color DimmedBand = Color.FromHex("#727272").Faded(0.5f);

    private LinkTag? tag;
    private (Component From, Component To) ends;
    private (Component From, Component To) endsBefore;
    private float swung = 1;
    private float begin;
    private float end = 1;
    private float lit;
    private Band? band;
    private float covered;
    private bool isDotted;
    private float width = 5;

    public Link(Component from, Component to)
    {
        ends = endsBefore = (from, to);
        Position = (0, 0, 0.1f);
    }

    public Component From => ends.From;

    public Component To => ends.To;

    public float Width { get => width; init => width = value; }

    public bool HasArrow { get; init; }

    public bool IsDotted { get => isDotted; set => this.Change(static at => ref at.isDotted, value); }

    /// <summary>What stands in the middle of the link: its weight, a sign, and what a click there does. Most links never need it.</summary>
    public LinkTag Tag => tag ?? CreateTag();

    public override Box Bounds => LinkDrawing.BoundsOf(Way);

    /// <summary>Over its neighbours when it has something to show, and under them when it is dimmed.</summary>
    protected override float Forward => Alpha < 1 ? (covered > 0 ? -0.01f : -0.02f) : lit > 0 || covered > 0 ? 0.01f : 0;

    protected override Box Reach
    {
        get
        {
            var reach = Bounds.Grown(HasArrow || lit > 0 || covered > 0 ? MathF.Max(HighlightReach, band?.Width ?? 0) : MathF.Max(DotReach, Width));
            // The tag fades with its link, so it has to be drawn again whenever the link is.
            return tag?.IsEmpty != false ? reach : reach.Around(tag.Bounds.Grown(20));
        }
    }

    private bool IsSolid => !isDotted && end > begin;

    private bool IsPlain => lit == 0 && (covered == 0 || band is { IsArrow: false });

    protected override int Surroundings => Way.GetHashCode();

    internal LinkWay Way => swung >= 1
        ? LinkWay.Between(ends.From, ends.To, Object)
        : LinkWay.Lerp(LinkWay.Between(endsBefore.From, endsBefore.To, Object), LinkWay.Between(ends.From, ends.To, Object), swung);

    internal float Lit => lit;

    /// <summary>How much of the line there is.</summary>
    internal float Grown => end - begin;

    /// <summary>Lets the line grow out of its first end, or from another place on its way, at so many world units a second.</summary>
    public Animation Grow(float from = 0, float speed = GrowingSpeed) => done =>
    {
        this.Change(static at => ref at.begin, from);
        this.Change(static at => ref at.end, from);
        Animations.Together(
            this.Go(static at => ref at.begin, 0, TimeFor(speed) * from),
            this.Go(static at => ref at.end, 1, TimeFor(speed) * (1 - from)))(done);
    };

    public Animation Widen(float newWidth, float seconds) => this.Go(static at => ref at.width, newWidth, seconds);

    /// <summary>Marks the link as considered, from its middle to both ends, or takes that back.</summary>
    public Animation Highlight(bool isOn, float speed = HighlightSpeed) => done => this.Go(static at => ref at.lit, isOn ? 1 : 0, TimeFor(speed) / 2)(done);

    /// <summary>Lets both ends swing over to other nodes; one that stays is named again.</summary>
    public Animation Lead(Component from, Component to, float seconds) => done =>
    {
        this.Change(static at => ref at.endsBefore, ends);
        this.Change(static at => ref at.ends, (from, to));
        this.Change(static at => ref at.swung, 0);
        this.Go(static at => ref at.swung, 1, seconds)(done);
    };

    /// <summary>Lets a band grow from the middle of the link to both ends.</summary>
    /// <param name="isArrow">In place of the band an arrow from the first end to the last one lies over the white line, in a white casing.</param>
    public Animation Cover(Color color, float width, float speed, bool isArrow = false) => done =>
    {
        this.Change(static at => ref at.band, new Band(color, width, isArrow));
        this.Change(static at => ref at.covered, 0);
        this.Go(static at => ref at.covered, 1, TimeFor(speed) * (isArrow ? 1 : 0.5f))(done);
    };

    /// <summary>Takes the band back to where it came from.</summary>
    public Animation Uncover(float seconds) => done => this.Go(static at => ref at.covered, 0, seconds)(done);

    public override string Describe()
    {
        var way = Way;
        return $"link ({way.From.X:F0} {way.From.Y:F0}) ({way.To.X:F0} {way.To.Y:F0}) {begin:F2} to {end:F2} width {width:F1}"
            + $"{(isDotted ? " dotted" : "")}{(lit > 0 ? $" lit {lit:F2}" : "")}{(covered > 0 ? $" {band} {covered:F2}" : "")}";
    }

    public override void Draw(SKCanvas canvas, float alpha)
    {
        if (covered > 0 && Alpha > 0 && band is { IsArrow: false })
            new LinkDrawing(canvas, Way, HasArrow).DrawBand(band with { Color = ColorOf(band).Faded(alpha / Alpha) }, covered);
        // A line alone needs no picture of its own to fade, which would be as large as the room between its ends.
        if (IsPlain)
            DrawLine(canvas, Color.Faded(alpha));
        else
            base.Draw(canvas, alpha);
    }

    protected override void Draw(SKCanvas canvas)
    {
        DrawLine(canvas, Color);
        var drawing = new LinkDrawing(canvas, Way, HasArrow);
        if (lit > 0 && IsSolid)
            drawing.DrawHighlight(begin, end, Width, lit);
        if (covered > 0 && band is { IsArrow: true } arrow)
            drawing.DrawArrow(arrow, covered);
    }

    private void DrawLine(SKCanvas canvas, Color color)
    {
        var drawing = new LinkDrawing(canvas, Way, HasArrow);
        if (isDotted)
            drawing.DrawDots(color);
        else if (IsSolid)
            drawing.DrawLine(begin, end, Width, color);
    }

    private LinkTag CreateTag()
    {
        var created = new LinkTag(this);
        this.Change(static at => ref at.tag, created);
        Object.Add(created);
        return created;
    }

    /// <summary>A band can still be followed when its line is dimmed: it turns grey and keeps half its strength.</summary>
    private Color ColorOf(Band under) =>
        Color.Lerp(DimmedBand, under.Color, MathF.Max(0, (Alpha - Node.LeastDimmed) / (1 - Node.LeastDimmed))).Faded(MathF.Min(1, Alpha / Node.LeastDimmed));

    private float TimeFor(float speed) => Way.Length / Stage.UnitsPerWorldUnit / speed;
}
