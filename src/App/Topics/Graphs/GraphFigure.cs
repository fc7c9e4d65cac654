using SkiaSharp;

namespace Merovane.App.Topics.Graphs;

/// <summary>
/// The same small graph side by side, as a page shows what becomes of it. Each state is written as text:
/// "B:4" puts a note at a vertex, "*" behind it says that the vertex is looked at, "!" that it is done,
/// and "AB" marks an edge. What is not written is there without a sign. Behind "|" stand the letters on a stack
/// or in a queue, which are shown below the graph.
/// </summary>
public sealed class GraphFigure : Figure
{
    private const float VertexSize = 48;
    private const float Margin = 60;
    private const float Gap = 32;
    private const float NoteDistance = 42;
    private const float HeadLength = 16;
    private const float RowDistance = 88;
    private const float RowPitch = 48;

    private readonly Graph graph;
    private readonly IReadOnlyList<Vector2> places;
    private readonly string[] states;
    private readonly float width;

    /// <param name="places">Where each vertex stands, from the middle of the leftmost and the highest one on.</param>
    public GraphFigure(Graph graph, IReadOnlyList<Vector2> places, params string[] states)
    {
        (this.graph, this.places, this.states) = (graph, places, states);
        width = places.Max(static place => place.X) + VertexSize;
        Size = (states.Length * (width + Gap) - Gap, Bottom + 2 * Margin + (states.Any(static state => state.Contains('|')) ? Margin : 0));
    }

    private float Bottom => places.Max(static place => place.Y);

    public override string Describe() => string.Join(", ", states);

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Translate(Bounds.X + VertexSize / 2, Bounds.Y + Margin);
        foreach (var state in states)
        {
            var parts = state.Split('|');
            Draw(canvas, parts[0].Split(' ', StringSplitOptions.RemoveEmptyEntries));
            if (parts.Length > 1)
                DrawRow(canvas, parts[1].Split(' ', StringSplitOptions.RemoveEmptyEntries));
            canvas.Translate(width + Gap, 0);
        }
        canvas.Restore();
    }

    private void Draw(SKCanvas canvas, string[] signs)
    {
        foreach (var edge in graph.Edges)
            DrawEdge(canvas, edge, signs.Contains(graph[edge]));
        for (var vertex = 0; vertex < graph.Count; vertex++)
        {
            var letter = graph.LetterOf(vertex);
            var sign = signs.FirstOrDefault(sign => sign[0] == letter && !(sign.Length > 1 && char.IsLetter(sign[1]))) ?? $"{letter}";
            ValuesFigure.DrawCell(canvas, new Box(places[vertex].X, places[vertex].Y, 0, 0).Grown(VertexSize / 2), ($"{letter}", sign[^1]), VertexSize / 2);
            if (sign.Split(':') is [_, var note])
                Write(canvas, note.TrimEnd('*', '!'), places[vertex] + (0, places[vertex].Y > places.Average(static place => place.Y) + 1 ? NoteDistance : -NoteDistance), Palette.Blue);
        }
    }

    private void DrawRow(SKCanvas canvas, string[] letters)
    {
        var first = (width - VertexSize - (letters.Length - 1) * RowPitch) / 2;
        for (var i = 0; i < letters.Length; i++)
            ValuesFigure.DrawCell(canvas, new Box(first + i * RowPitch, Bottom + RowDistance, 0, 0).Grown(21), (letters[i], ' '), 8);
    }

    private void DrawEdge(SKCanvas canvas, GraphEdge edge, bool isLookedAt)
    {
        var (from, way) = (places[edge.From], places[edge.To] - places[edge.From]);
        var ahead = way * (1 / way.Length);
        var tip = places[edge.To] - ahead * (VertexSize / 2 + 3);
        var end = graph.IsDirected ? tip - ahead * HeadLength : tip;
        var color = isLookedAt ? Palette.Edge : Palette.Pencil;
        canvas.DrawLine(from.X, from.Y, end.X, end.Y, Paints.Stroke(color, 1, isLookedAt ? 6 : 4));
        if (graph.IsDirected)
            DrawHead(canvas, end, tip, color);
        if (graph.Edges.All(static other => other.Weight == 1))
            return;
        var text = AppUtils.NumberText(edge.Weight);
        var (middle, room) = (from + way * 0.5f, 12 + 14 * text.Length);
        canvas.DrawRoundRect(middle.X - room / 2, middle.Y - 13, room, 26, 8, 8, Paints.Fill(Palette.Page));
        Write(canvas, text, middle, isLookedAt ? Palette.Edge : Palette.Index);
    }

    private static void DrawHead(SKCanvas canvas, Vector2 start, Vector2 tip, Color color)
    {
        var half = (tip - start) * 0.55f;
        using var path = new SKPathBuilder();
        path.MoveTo(tip.X, tip.Y);
        path.LineTo(start.X - half.Y, start.Y + half.X);
        path.LineTo(start.X + half.Y, start.Y - half.X);
        path.Close();
        using var head = path.Detach();
        canvas.DrawPath(head, Paints.Fill(color));
    }

    private static void Write(SKCanvas canvas, string text, Vector2 middle, Color color) =>
        TextRoles.LetterMark.Layout(text).Draw(canvas, middle.X, middle.Y, color);
}
