using Merovane.App.Topics.Graphs;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.GraphWalks;

/// <summary>A row and a column for each vertex, and a 1 where an edge joins them. Its object lies on the first field.</summary>
public sealed class AdjacencyMatrix : Component
{
    private const float Pitch = 46 / Stage.UnitsPerWorldUnit;
    private const float ScanDelay = 0.05f;

    private readonly MatrixCell[][] rows;
    private readonly MatrixCell[] rowLetters;
    private readonly MatrixCell[] columnLetters;

    public AdjacencyMatrix(Graph graph, Color visitedColor)
    {
        var all = Enumerable.Range(0, graph.Count).ToArray();
        rows = Array.ConvertAll(all, row => Array.ConvertAll(all, column => new MatrixCell
        {
            Text = graph.Find(row, column) is null ? "0" : "1", VisitedColor = visitedColor, Position = PlaceOf(row, column),
        }));
        rowLetters = Array.ConvertAll(all, row => CreateLetter(row, -1));
        columnLetters = Array.ConvertAll(all, column => CreateLetter(-1, column));
        Object.AddAll([.. Cells]);

        MatrixCell CreateLetter(int row, int column) => new()
        {
            Text = graph[Math.Max(row, column)], IsLetter = true, Position = PlaceOf(row, column),
        };
    }

    private IEnumerable<MatrixCell> Cells => [.. rows.SelectMany(static row => row), .. rowLetters, .. columnLetters];

    /// <summary>Marks every 1 that leads to a vertex.</summary>
    public Animation Visit(int vertex) => Together(rows.Select(row => row[vertex].Visit()));

    /// <summary>
    /// Reads a row from the left until it comes to a neighbour. That one stays lit with both letters, all else goes out.
    /// Without a neighbour it reads to the end, without a row nothing.
    /// </summary>
    public Animation Read(int? row, int? neighbour) => done =>
    {
        MatrixCell[] read = row is { } vertex ? rows[vertex][..((neighbour ?? rows.Length - 1) + 1)] : [];
        MatrixCell[] kept = [.. LetterOf(rowLetters, row), .. LetterOf(columnLetters, neighbour), .. neighbour is null ? [] : read[^1..]];
        Together([
            .. Cells.Except(kept).Where(static cell => cell.IsLit).Select(static cell => cell.Light(false)),
            .. LetterOf(rowLetters, row).Select(static letter => letter.Light(true)),
            .. read.Select((cell, column) => cell.Light(true)
                .Then(column == neighbour ? columnLetters[column].Light(true) : cell.Light(false))
                .After(cell, column * ScanDelay)),
        ])(done);
    };

    private static MatrixCell[] LetterOf(MatrixCell[] letters, int? vertex) => vertex is { } number ? [letters[number]] : [];

    private static Vector3 PlaceOf(int row, int column) => (column * Pitch, -row * Pitch);
}
