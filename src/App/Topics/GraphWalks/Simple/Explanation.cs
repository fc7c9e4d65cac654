namespace Merovane.App.Topics.GraphWalks;

/// <summary>A few sentences beside a graph, on a sheet that is only as high as they need.</summary>
public sealed class Explanation : Component
{
    private const float Width = 480;
    private const float Padding = 32;

    public Explanation(string text)
    {
        var label = new Label { Text = text, Style = TextRoles.DefinitionText, Color = Palette.Label, Size = (Width - 2 * Padding, 0) };
        label.Size = label.Size with { Y = label.Layout.Height };
        Position = Stage.ToWorld((1030, 349));
        Object.AddAll([new Sheet { Size = (Width, label.Size.Y + 2 * Padding) }, label]);
    }
}
