namespace Merovane.App;

/// <summary>The way of a link between the middles of its two ends, in stage units, and how much of it lies behind them.</summary>
internal readonly record struct LinkWay(Vector2 From, Vector2 To, float FromRadius, float ToRadius)
{
    public float Length => (To - From).Length;

    /// <summary>The way from one thing to another, as a third one sees it.</summary>
    public static LinkWay Between(Component from, Component to, SceneObject seenBy)
    {
        Box first = seenBy.BoxOf(from), last = seenBy.BoxOf(to);
        return new(first.Middle, last.Middle, RadiusOf(first), RadiusOf(last));
    }

    public static LinkWay Lerp(LinkWay from, LinkWay to, float share) => new(
        Lerp(from.From, to.From, share), Lerp(from.To, to.To, share),
        from.FromRadius + (to.FromRadius - from.FromRadius) * share, from.ToRadius + (to.ToRadius - from.ToRadius) * share);

    public Vector2 At(float distance) => Length > 0 ? From + (To - From) * (distance / Length) : From;

    private static Vector2 Lerp(Vector2 from, Vector2 to, float share) => from + (to - from) * share;

    private static float RadiusOf(Box box) => MathF.Min(box.Width, box.Height) / 2;
}
