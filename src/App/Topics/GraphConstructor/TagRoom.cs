namespace Merovane.App.Topics.GraphConstructor;

/// <summary>Finds room for what the edges carry: in the middle, or beside it where edges cross or a vertex stands. Otherwise one weight could hide another.</summary>
public sealed class TagRoom(GraphComponentManager graph)
{
    // Room for the sign that deletes an edge, which reaches over the corner of its weight.
    private const float Margin = 12;

    // As much as if so many square units were covered: by lying on another edge, and by standing a whole edge away from the middle.
    private const float CostOfEdge = 200;
    private const float CostOfShift = 300;

    // For each square unit of a letter that the weight itself, without its margin, would hide.
    private const float CostOfLetter = 20;
    private const float LetterSize = 24;

    // As shares of the edge.
    private static readonly float[] Shifts = [0, -1 / 6f, 1 / 6f, -1 / 4f, 1 / 4f, -1 / 3f, 1 / 3f];

    public void Arrange()
    {
        var taken = graph.Vertices.Select(static vertex => vertex.StageBounds).ToList();
        // In whatever order they were drawn, they stand in the same places.
        foreach (var edge in graph.Edges.OrderBy(static edge => edge.Name, StringComparer.Ordinal))
        {
            var shift = Shifts.MinBy(shift => CostOf(edge, RoomOf(edge, shift), taken) + CostOfShift * MathF.Abs(shift));
            taken.Add(RoomOf(edge, shift));
            edge.Link.Tag.SlideTo(shift);
        }
    }

    private static Box RoomOf(GcEdge edge, float shift)
    {
        var (tag, way) = (edge.Link.Tag, edge.End.StageBounds.Middle - edge.Start.StageBounds.Middle);
        return tag.StageBounds.Moved((shift - tag.Shift) * way.X, (shift - tag.Shift) * way.Y).Grown(Margin);
    }

    private static Box LetterOf(GcVertex vertex) => vertex.StageBounds.Grown((LetterSize - vertex.StageBounds.Width) / 2);

    private float CostOf(GcEdge edge, Box room, List<Box> taken) =>
        taken.Sum(other => other.Within(room).Area)
        + CostOfLetter * graph.Vertices.Sum(vertex => LetterOf(vertex).Within(room.Grown(-Margin)).Area)
        + CostOfEdge * graph.Edges.Count(other => other != edge && other.Crosses(room));
}
