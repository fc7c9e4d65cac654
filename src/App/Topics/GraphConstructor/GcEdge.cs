namespace Merovane.App.Topics.GraphConstructor;

/// <summary>An edge that the learner has drawn from one vertex to another.</summary>
public sealed class GcEdge(GcVertex start, GcVertex end)
{
    public GcVertex Start { get; } = start;

    public GcVertex End { get; } = end;

    public Link Link { get; } = new(start, end) { Name = start.Text + end.Text };

    public bool Joins(GcVertex one, GcVertex other) => (Start, End) == (one, other) || (Start, End) == (other, one);
}
