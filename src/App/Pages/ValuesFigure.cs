using SkiaSharp;

namespace Merovane.App;

/// <summary>
/// Small rows of values below each other, as a page shows what becomes of an array. They are written as text:
/// "*" behind a value says that it is looked at, "!" that it has its final place, "+" that it is red and "#" that it is black;
/// ":i" means that pointer i stands there, and "|" draws a border.
/// </summary>
public sealed class ValuesFigure : Figure
{
    private const float CellWidth = 64;
    private const float CellHeight = 60;
    private const float Gap = 16;
    private const float Radius = 12;
    private const float PointerHeight = 60;
    private const float DiscBadgeScale = 0.65f;
    private const float RedRingInset = 3.5f;

    private readonly string description;
    private readonly (string Value, char Mark)[][] rows;
    private readonly float rowHeight = CellHeight + Gap;

    public ValuesFigure(params string[] rows)
    {
        description = string.Join(", ", rows);
        this.rows = Array.ConvertAll(rows, Read);
        if (description.Contains(':'))
            rowHeight += PointerHeight;
        var longest = this.rows.Max(static row => row.Count(static part => part.Mark != '|'));
        Size = (longest * (CellWidth + Gap) - Gap, rows.Length * rowHeight - Gap);
        for (var i = 0; i < rows.Length; i++)
            AddPointers(rows[i].Replace("| ", "").Split(' '), i * rowHeight + CellHeight + PointerPill.Gap);
    }

    public override string Describe() => description;

    protected override void Draw(SKCanvas canvas)
    {
        for (var i = 0; i < rows.Length; i++)
        {
            var (x, y) = (0f, i * rowHeight);
            foreach (var part in rows[i])
                if (part.Mark == '|')
                    canvas.DrawRoundRect(x - Gap / 2 - 2, y, 4, CellHeight, 2, 2, Paints.Fill(Palette.Label));
                else
                {
                    DrawCell(canvas, new Box(x, y, CellWidth, CellHeight), part, Radius);
                    x += CellWidth + Gap;
                }
        }
    }

    internal static (string Value, char Mark)[] Read(string row) =>
        [.. from part in row.Split(' ') let value = part.Split(':')[0] select (value.TrimEnd('*', '!', '+', '#'), value[^1])];

    internal static void DrawCell(SKCanvas canvas, Box box, (string Value, char Mark) part, float radius)
    {
        var (ground, line, lineWidth) = part.Mark switch
        {
            '*' => (Palette.Look, Palette.Ink, 4f),
            '!' => (Palette.Done, Palette.DoneStrip, 2f),
            '+' => (Palette.RedNode, Palette.RedNode, 2f),
            '#' => (Palette.BlackNode, Palette.BlackNode, 2f),
            _ => (Palette.Paper, Palette.Rule, 2f),
        };
        box.Draw(canvas, radius, Paints.Fill(ground));
        box.Grown(-lineWidth / 2).Draw(canvas, radius - lineWidth / 2, Paints.Stroke(line, 1, lineWidth));
        // As on the board: a ring tells red from black where colours do not.
        if (part.Mark == '+')
            box.Grown(-RedRingInset).Draw(canvas, radius - RedRingInset, Paints.Stroke(Palette.Paper, 0.9f, 2.5f));
        TextRoles.TreeKey.Layout(part.Value).Draw(canvas, box.Middle.X, box.Middle.Y, part.Mark is '+' or '#' ? Palette.Paper : Palette.Ink);
        if (part.Mark != '!')
            return;
        if (radius < box.Width / 2)
            Marks.DrawCheck(canvas, (box.Right - 12, box.Y + 12), 16, Palette.Ink, 9);
        else
            Badge.Settled.Draw(canvas, box.Middle + Badge.Settled.PlaceOn(radius), DiscBadgeScale);
    }

    private void AddPointers(string[] values, float y)
    {
        for (var i = 0; i < values.Length; i++)
            if (values[i].Split(':') is [_, var name])
                Object.Add(new PointerPill { Text = name, Position = (i * (CellWidth + Gap) + CellWidth / 2, y) });
    }
}
