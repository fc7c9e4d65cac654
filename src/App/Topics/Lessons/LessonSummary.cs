namespace Merovane.App.Topics.Lessons;

/// <summary>A sheet with a title and a few lines to remember: what is done on the left, what it costs on the right.</summary>
public sealed class LessonSummary : LessonPicture
{
    private const float Width = 1000;
    private const float LineWidth = 920;
    private const float TextWidth = 530;
    private const float LineHeight = 72;
    private const float TitleHeight = 108;

    private static readonly Vector2 Middle = (667, 338);

    public LessonSummary(string titleKey, params IReadOnlyList<(string Text, string Result)> lines)
    {
        var height = TitleHeight + lines.Count * LineHeight;
        var top = Middle.Y - height / 2;
        Object.Add(new Sheet { Position = Stage.ToWorld(Middle), Size = (Width, height) });
        Object.Add(new Label { Text = TextLookup.Get(titleKey), Style = TextRoles.SheetTitle, Position = Stage.ToWorld((Middle.X, top + 46)), Size = (LineWidth, 48) });
        for (var i = 0; i < lines.Count; i++)
            AddLine(lines[i], top + 93 + i * LineHeight);
    }

    private void AddLine((string Text, string Result) line, float y) => Object.AddAll([
        new Shape { Color = Palette.Rule, Position = Stage.ToWorld((Middle.X, y)), Size = (LineWidth + 16, 2) },
        new Label
        {
            Text = line.Text, Style = TextRoles.SummaryText, Color = Palette.Label,
            Position = Stage.ToWorld((Middle.X - (LineWidth - TextWidth) / 2, y + LineHeight / 2)), Size = (TextWidth, 40),
        },
        new Label
        {
            Text = line.Result, Style = TextRoles.SummaryResult,
            Position = Stage.ToWorld((Middle.X + TextWidth / 2, y + LineHeight / 2)), Size = (LineWidth - TextWidth, 40),
        }]);
}
