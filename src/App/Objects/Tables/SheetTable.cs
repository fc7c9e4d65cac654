namespace Merovane.App;

/// <summary>
/// A table on a sheet of paper. Row 0 holds the headings of the columns, column 0 the names of the rows.
/// Its object lies in the middle of the sheet.
/// </summary>
public sealed class SheetTable : Component
{
    private const float NameInset = 20;
    private const float CellInset = 8;
    private const float FadeTime = 0.2f;

    // Up to there a replaced text rises, over the sheet and behind the pointers.
    private const float RisingHeight = 3;
    private const float RisingTime = 1.2f;
    private const float RisingSpeed = 0.25f;

    private readonly IReadOnlyList<SheetRow> rows;
    private readonly IReadOnlyList<float> columns;
    private readonly Label[,] cells;
    private readonly ColumnBand[] bands;
    private readonly PointerPill[] pointers;
    private readonly Tag rising = new() { Name = "Rising", Alpha = 0 };

    /// <param name="nameStyle">How the names of the rows are written.</param>
    public SheetTable(IReadOnlyList<SheetRow> rows, IReadOnlyList<float> columns, TextStyle nameStyle)
    {
        (this.rows, this.columns) = (rows, columns);
        Size = (columns.Sum(), rows.Sum(static row => row.Height));
        cells = new Label[rows.Count, columns.Count];
        bands = [.. Enumerable.Range(0, columns.Count).Select(CreateBand)];
        pointers = [.. Enumerable.Range(0, columns.Count).Select(CreatePointer)];
        Object.Add(new SheetGround(rows) { Size = Size });
        Object.AddAll(bands.Select(static band => band.Object));
        for (var row = 0; row < rows.Count; row++)
            for (var column = 0; column < columns.Count; column++)
                Object.Add(cells[row, column] = column == 0 ? CreateName(row, nameStyle) : CreateCell(row, column));
        Object.Add(rising);
        Object.AddAll(pointers.Select(static pointer => pointer.Object));
    }

    /// <summary>The writing in a cell.</summary>
    public Label this[int row, int column] => cells[row, column];

    /// <summary>The middle of a cell, for what lies on the table.</summary>
    public Vector3 PlaceOf(int row, int column) => (
        (columns.Take(column).Sum() + (columns[column] - Size.X) / 2) / Stage.UnitsPerWorldUnit,
        ((Size.Y - rows[row].Height) / 2 - rows.Take(row).Sum(static above => above.Height)) / Stage.UnitsPerWorldUnit);

    /// <summary>Writes into a cell and lets it shake, one row against the next. Nobody waits for that.</summary>
    /// <param name="letsOldRise">The old text leaves the cell upwards, so that everybody sees what was replaced.</param>
    public Animation Write(int row, int column, string text, bool letsOldRise = false) => Animations.AtOnce(() =>
    {
        var cell = cells[row, column];
        if (letsOldRise)
            Raise(cell);
        (cell.Text, cell.Color) = (text, rows[row].Color);
        var shake = cell.Object.Get<ShakeComponent>()!;
        if (row % 2 == 0)
            shake.StartShakingInOppositeDirection();
        else
            shake.StartShaking();
    });

    /// <summary>Lays a mark into a cell.</summary>
    public Animation Put(int row, int column, Renderer mark) => done =>
    {
        if (mark.Object.Parent != Object)
        {
            mark.Position = PlaceOf(row, column);
            mark.Alpha = 0;
            Object.Add(mark);
        }
        mark.FadeTo(1, FadeTime)(done);
    };

    /// <summary>Points at a column from above and marks it. Pointers at other columns stay, but only the newest one marks its own.</summary>
    public Animation PointAt(int column, string text) => done =>
    {
        pointers[column].Text = text;
        Animations.Together(pointers[column].FadeTo(1, FadeTime), Mark(column))(done);
    };

    /// <summary>Takes the mark off its column; all pointers stay.</summary>
    public Animation MarkNone() => Mark(null);

    /// <summary>Takes all pointers away.</summary>
    public Animation PointAtNone() => Animations.Together([MarkNone(), .. pointers.Select(static pointer => pointer.FadeTo(0, FadeTime))]);

    private Animation Mark(int? column) => Animations.Together(bands.Select((band, i) => band.FadeTo(i == column ? 1 : 0, FadeTime)));

    private Label CreateName(int row, TextStyle style) => new()
    {
        Position = PlaceOf(row, 0) + (NameInset / 2 / Stage.UnitsPerWorldUnit, 0),
        Size = (columns[0] - NameInset, rows[row].Height),
        Style = style,
        Color = Palette.Label,
    };

    private Label CreateCell(int row, int column) => new()
    {
        Position = PlaceOf(row, column),
        Size = (columns[column] - CellInset, rows[row].Height),
        Style = rows[row].Style,
        Color = rows[row].Color,
        Components = [new ShakeComponent()],
    };

    private ColumnBand CreateBand(int column) => new(
        new Box(columns.Take(column).Sum() - Size.X / 2, rows[0].Height - Size.Y / 2, columns[column], Size.Y - rows[0].Height))
    {
        Name = $"Band {column}", Size = Size, Alpha = 0,
    };

    private PointerPill CreatePointer(int column) => new()
    {
        Name = $"Pointer {column}",
        Position = PlaceOf(0, column) + (0, (rows[0].Height / 2 + PointerPill.Gap) / Stage.UnitsPerWorldUnit),
        PointsDown = true,
        Alpha = 0,
    };

    private void Raise(Label cell)
    {
        (rising.Text, rising.TextSize) = (cell.Text, cell.Style.Size);
        (rising.Position, rising.Alpha) = (cell.Position, 1);
        rising.FadeTo(0, RisingTime).Play();
        rising.MoveTo(cell.Position with { Y = RisingHeight - WorldPosition.Y }, RisingSpeed).Play();
    }
}
