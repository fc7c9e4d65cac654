using Merovane.App.Topics.Graphs;
using static Merovane.App.Topics.GraphConstructor.DrawingBoardBounds;

namespace Merovane.App.Topics.GraphConstructor;

/// <summary>Finds room for a flag beside its vertex: above, below, right or left of it, wherever it covers least of the graph.</summary>
public sealed class FlagRoom(GraphComponentManager graph)
{
    private const float Gap = 9;

    // Nearer to another vertex than this nobody would see to which of both the flag belongs.
    private const float Margin = 2 * Gap;

    /// <summary>The place of the flag's middle on the stage.</summary>
    /// <param name="others">The flags that stand already.</param>
    public Vector2 Find(StartFlag flag, GcVertex vertex, IEnumerable<StartFlag> others)
    {
        var disc = vertex.StageBounds;
        var (aside, upward) = (Gap + (disc.Width + flag.Bounds.Width) / 2, Gap + (disc.Height + flag.Bounds.Height) / 2);
        // Wider than its vertex, at the side of the board it slides inwards. Otherwise only the place over the edges would be left.
        var inside = Board.Grown(-1 - flag.Bounds.Width / 2);
        var inward = Math.Clamp(disc.Middle.X, inside.X, inside.Right) - disc.Middle.X;
        Box[] standing = [.. graph.Vertices.Where(other => other != vertex).Select(static other => other.StageBounds), .. others.Select(static other => other.StageBounds)];
        return new Vector2[] { (inward, -upward), (inward, upward), (aside, 0), (-aside, 0) }
            .Select(way => disc.Middle + way)
            .MinBy(place => CostOf(flag.Bounds.Moved(place.X, place.Y), standing));
    }

    private int CostOf(Box room, Box[] standing) =>
        (Board.Contains((room.X, room.Y)) && Board.Contains((room.Right, room.Bottom)) ? 0 : 1000)
        + 100 * standing.Count(room.Meets)
        + 30 * standing.Count(room.Grown(Margin).Meets)
        + 10 * graph.Edges.Count(edge => !edge.Link.Tag.IsEmpty && room.Meets(edge.Link.Tag.StageBounds))
        + graph.Edges.Count(edge => edge.Crosses(room));
}
