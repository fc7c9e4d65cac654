namespace Merovane.App.Topics.GraphConstructor;

/// <summary>An edge that the learner has drawn from one vertex to another.</summary>
public sealed class GcEdge(GcVertex start, GcVertex end, bool hasArrow)
{
    // Over all vertices: no edge must be out of reach behind one.
    private const float DeletingDepth = -0.3f;
    private const float PlainDepth = -0.02f;

    public GcVertex Start { get; } = start;

    public GcVertex End { get; } = end;

    public Link Link { get; } = new(start, end) { Name = start.Text + end.Text, HasArrow = hasArrow };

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
    public void MarkForDeletion(Action? delete)
    {
        var tag = Link.Tag;
        (tag.Badge, tag.Clicked) = (delete is null ? Badge.None : Badge.Delete, delete);
        tag.Position = tag.Position.WithZ(delete is null ? PlainDepth : DeletingDepth);
    }

    public bool Touches(Node vertex) => Start == vertex || End == vertex;
}
