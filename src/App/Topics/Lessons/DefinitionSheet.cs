namespace Merovane.App.Topics.Lessons;

/// <summary>A sheet that says in one sentence what a thing is. It grows upwards by what a long title needs beyond one line.</summary>
public sealed class DefinitionSheet : Component
{
    private const float Padding = 32;
    private const float TitleHeight = 44;

    /// <param name="box">Its place on the stage.</param>
    public DefinitionSheet(string titleKey, string textKey, Box box)
    {
        var width = box.Width - 2 * Padding;
        var title = new Label { Text = TextLookup.Get(titleKey), Style = TextRoles.DefinitionTitle, Size = (width, 0) };
        title.Size = (width, title.Layout.Height);
        var growth = title.Size.Y - TitleHeight;
        title.Position = Stage.ToWorld((box.Middle.X, box.Y + 44 - growth / 2));
        Object.AddAll([
            new Sheet { Position = Stage.ToWorld(box.Middle - (0, growth / 2)), Size = (box.Width, box.Height + growth) },
            title,
            new Label { Text = TextLookup.Get(textKey), Style = TextRoles.DefinitionText, Color = Palette.Label, Position = Stage.ToWorld((box.Middle.X, box.Y + 136)), Size = (width, 108) }]);
    }
}
