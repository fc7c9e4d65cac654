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
}
