namespace Merovane.App.Topics.GraphConstructor;

/// <summary>An edge that the learner has drawn from one vertex to another.</summary>
public sealed class GcEdge(GcVertex start, GcVertex end, bool hasArrow)
{
    // Over all vertices, which may stand near to each other: half a weight reads like another one, and no edge must be out of reach.
    private const float TagDepth = -0.15f;

    public GcVertex Start { get; } = start;

    public GcVertex End { get; } = end;

    public Link Link { get; } = new(start, end) { Name = start.Text + end.Text, HasArrow = hasArrow, Tag = { Position = (0, 0, TagDepth) } };

    public string Name => Link.Name;

    /// <summary>Shown in the middle once it is set; all edges without one weigh the same.</summary>
    public int Weight
    {
        get;
        set
        {
            field = value;
            Link.Tag.Text = AppUtils.NumberText(value);
        }
    } = 1;

    /// <summary>Shows a sign whose click deletes the edge, or takes it away.</summary>
    public void MarkForDeletion(Action? delete) =>
        (Link.Tag.Badge, Link.Tag.Clicked) = (delete is null ? Badge.None : Badge.Delete, delete);

    public bool Touches(Node vertex) => Start == vertex || End == vertex;

    /// <summary>Whether the edge runs through a box on the stage: they lie apart neither across, nor up and down, nor seen along the edge.</summary>
    public bool Crosses(Box box)
    {
        Vector2 from = Start.StageBounds.Middle, to = End.StageBounds.Middle;
        var (way, half) = ((to - from) * 0.5f, new Vector2(box.Width / 2, box.Height / 2));
        var apart = (from + to) * 0.5f - box.Middle;
        return MathF.Abs(apart.X) < half.X + MathF.Abs(way.X)
            && MathF.Abs(apart.Y) < half.Y + MathF.Abs(way.Y)
            && MathF.Abs(apart.X * way.Y - apart.Y * way.X) < half.X * MathF.Abs(way.Y) + half.Y * MathF.Abs(way.X);
    }
}
