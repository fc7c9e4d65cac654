namespace Merovane.App.Topics.Lessons;

/// <summary>A sheet that says in one sentence what a thing is.</summary>
public sealed class DefinitionSheet : Component
{
    private const float Padding = 32;

    /// <param name="box">Its place on the stage.</param>
    public DefinitionSheet(string titleKey, string textKey, Box box)
    {
        var width = box.Width - 2 * Padding;
        Object.AddAll([
            new Sheet { Position = Stage.ToWorld(box.Middle), Size = (box.Width, box.Height) },
            new Label { Text = TextLookup.Get(titleKey), Style = TextRoles.DefinitionTitle, Position = Stage.ToWorld((box.Middle.X, box.Y + 44)), Size = (width, 44) },
            new Label { Text = TextLookup.Get(textKey), Style = TextRoles.DefinitionText, Color = Palette.Label, Position = Stage.ToWorld((box.Middle.X, box.Y + 136)), Size = (width, 108) }]);
    }
}
