using Merovane.App.Topics.Graphs;

namespace Merovane.App.Topics.GraphConstructor;

/// <summary>In each row the edges that lead from one vertex to the others. The more vertices there are, the smaller its cells.</summary>
public sealed class MatrixTable : Component
{
    private const float NameWidth = 44;
    private const int ManyVertices = 10;

    private static readonly Color Nothing = Color.FromHex("#D2D2D2");

    private readonly Vector2 cell;
    private readonly float textSize;

    public MatrixTable(Graph graph, bool isWeighted)
    {
        var count = graph.Count;
        cell = (MathF.Min(72, 624f / count), MathF.Min(56, 520f / (count + 1)));
        textSize = count < ManyVertices ? 28 : 24;
        Size = (NameWidth + count * cell.X, (count + 1) * cell.Y);
        Object.AddAll([
            new Shape { Color = Palette.Shelf, Radius = 10, Position = (NameWidth, 0), Size = (Size.X - NameWidth, cell.Y) },
            new Shape { Color = Palette.Shelf, Radius = 10, Position = (0, cell.Y), Size = (NameWidth, Size.Y - cell.Y) }]);
        for (var row = 0; row < count; row++)
        {
            var letter = graph[row];
            if (row > 0)
                Object.Add(new Shape { Color = Palette.Rule, Position = (NameWidth, (row + 1) * cell.Y), Size = (Size.X - NameWidth, 1) });
            Object.Add(CreateText(letter, true, (0, (row + 1) * cell.Y), NameWidth));
            Object.Add(CreateText(letter, true, (NameWidth + row * cell.X, 0), cell.X));
            for (var column = 0; column < count; column++)
            {
                var edge = graph.Find(row, column);
                var text = edge is null ? (isWeighted ? "∞" : "0") : AppUtils.NumberText(edge.Weight);
                Object.Add(CreateText(text, edge is not null, (NameWidth + column * cell.X, (row + 1) * cell.Y), cell.X));
            }
        }
    }

    private Label CreateText(string text, bool isStrong, Vector2 place, float width) => new()
    {
        Text = text,
        Style = (isStrong ? TextRoles.TableHeading : TextRoles.MatrixZero) with { Size = textSize },
        Color = isStrong ? Palette.Ink : Nothing,
        Position = place,
        Size = (width, cell.Y),
    };
}
