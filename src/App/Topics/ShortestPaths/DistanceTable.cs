using Merovane.App.Topics.Graphs;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.ShortestPaths;

/// <summary>Shows how far each vertex is from the start, and from which vertex its path comes. Each has a column of its own.</summary>
public sealed class DistanceTable : Component
{
    public const float Width = 494;

    /// <summary>How strong it is before and after its use.</summary>
    public const float DimmedAlpha = 0.25f;

    private const float FadeTime = 0.2f;
    private const int Headings = 0;
    private const int Distances = 1;
    private const int Predecessors = 2;
    private const int Marks = 3;

    // Without marks there may be negative distances, which are longer: all are written so that these fit.
    private static readonly SheetRow[] Rows =
    [
        new(50, TextRoles.TableHeading),
        new(64, TextRoles.TableValue with { Size = 30 }) { HasRule = true },
        new(46, TextRoles.TableNote) { Color = Palette.Index },
    ];

    private static readonly SheetRow[] RowsWithMarks = [Rows[0], Rows[1] with { Style = TextRoles.TableValue }, Rows[2], new(40, TextRoles.TableNote)];

    private readonly Graph graph;
    private readonly int start;
    private readonly SheetTable sheet;
    private readonly BadgeSign[] marks;

    /// <param name="hasMarks">There is a row for the marks of the vertices that are done.</param>
    public DistanceTable(Graph graph, int start, bool hasMarks)
    {
        (this.graph, this.start) = (graph, start);
        var vertices = Enumerable.Range(0, graph.Count);
        sheet = new(hasMarks ? RowsWithMarks : Rows, [104, .. vertices.Select(static _ => 65f)], TextRoles.TableName);
        marks = [.. vertices.Select(static _ => new BadgeSign(Badge.Settled))];
        sheet[Headings, 0].Text = TextLookup.Get("paths_heading_to");
        sheet[Distances, 0].Text = TextLookup.Format("paths_heading_from", graph[start]);
        sheet[Predecessors, 0].Text = TextLookup.Get("paths_heading_previous");
        sheet[Predecessors, 0].Alpha = 0;
        foreach (var vertex in vertices)
        {
            sheet[Headings, ColumnOf(vertex)].Text = graph[vertex];
            if (vertex != start)
                (sheet[Distances, ColumnOf(vertex)].Text, sheet[Distances, ColumnOf(vertex)].Color) = ("∞", Palette.Index);
        }
        Object.Add(sheet);
    }

    public float Height => sheet.Size.Y;

    /// <summary>Puts the table out of use, without the heading of the predecessors.</summary>
    public Animation Dim() => Together(this.FadeTo(DimmedAlpha, FadeTime), sheet[Predecessors, 0].FadeTo(0));

    public Animation Show() => this.FadeTo(1, FadeTime);

    /// <summary>Writes what has come of a check, also if that has changed nothing, and points there. The start has nothing to write.</summary>
    public Animation Write(EdgeCheck check) => check is not { Predecessor: { } predecessor, Edge.To: var vertex } || vertex == start ? Nothing : Together(
        sheet.Write(Distances, ColumnOf(vertex), AppUtils.NumberText(check.NewDistance), check.IsShorter && check.OldDistance < KnownPaths.Infinity),
        sheet.Write(Predecessors, ColumnOf(vertex), $"( {graph[predecessor]} )"),
        sheet[Predecessors, 0].FadeTo(1),
        PointAt(vertex));

    /// <summary>Points at the distance of a vertex. The start has none: only the eye is let off the last one.</summary>
    public Animation PointAt(int vertex) => vertex == start ? MarkNone() : PointAt(vertex, graph[start, vertex]);

    public Animation PointAt(int vertex, string text) => sheet.PointAt(ColumnOf(vertex), text);

    public Animation PointAtNone() => sheet.PointAtNone();

    /// <summary>Lets the eye off the last result, before the next edge is judged.</summary>
    public Animation MarkNone() => sheet.MarkNone();

    public Animation Mark(int vertex) => sheet.Put(Marks, ColumnOf(vertex), marks[vertex]);

    public Animation RemoveMarks() => Together(marks.Select(static mark => mark.FadeTo(0, FadeTime)));

    /// <summary>The middle of a vertex's heading.</summary>
    public Vector3 HeadingOf(int vertex) => Position + sheet.PlaceOf(Headings, ColumnOf(vertex));

    /// <summary>The middle of the cell that says where its path comes from.</summary>
    public Vector3 PredecessorOf(int vertex) => Position + sheet.PlaceOf(Predecessors, ColumnOf(vertex));

    private static int ColumnOf(int vertex) => vertex + 1;
}
