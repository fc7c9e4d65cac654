using Merovane.App.Topics.Graphs;

namespace Merovane.App.Topics.ShortestPaths;

/// <summary>All that both lessons show: a graph, the table of its distances, and the path from the first vertex to the last that is read out of it.</summary>
public sealed class ShortestPathBoard
{
    private const float TableTop = 214;
    private const float Gap = 24;

    /// <param name="marksVertices">The table has a row for the marks of the vertices that are done.</param>
    public ShortestPathBoard(ExampleGraph example, bool marksVertices)
    {
        Picture = new(example) { DimmingTime = 0.3f, FlagTime = 0.22f, LegendPlace = Stage.ToWorld((826, 454)) };
        Table = new(Graph, Start, marksVertices);
        Table.Position = Below(TableTop, Table.Height);
        Reader = new(Table, Graph.Letters, TextLookup.Format("paths_caption_path", Graph[Start], Graph[End]))
        {
            Position = Below(TableTop + Table.Height + Gap, PathReader.Height),
        };
        Picture.Object.AddAll([Path, NegativeCycle, Reader, Pass]);
    }

    public Graph Graph => Picture.Graph;

    public int Start => 0;

    public int End => Graph.Count - 1;

    public GraphBoard Picture { get; }

    public DistanceTable Table { get; }

    public PathReader Reader { get; }

    /// <summary>The number of the pass, where other lessons say how far they are.</summary>
    public Tag Pass { get; } = new()
    {
        Name = "Pass", EndsAtObject = true, TextSize = 20, TextColor = Palette.Ink, Position = Stage.ToWorld((1302, 578)), Alpha = 0,
    };

    public WalkedPath Path { get; } = new(NodeLook.Visited);

    public WalkedPath NegativeCycle { get; } = new(NodeLook.VisitedDepthFirst);

    private static Vector3 Below(float top, float height) => Stage.ToWorld((1302 - DistanceTable.Width / 2, top + height / 2));
}
