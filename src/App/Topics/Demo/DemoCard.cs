namespace Merovane.App.Topics.Demo;

/// <summary>The one thing on the scene: a card with a text.</summary>
public sealed class DemoCard : Component
{
    private readonly Label text = new() { Style = TextRoles.CellValue };

    public DemoCard()
    {
        Size = (108, 108);
        Object.Attach(new Shape { Color = Palette.Paper, Radius = 18, Shadow = Shadows.Lip });
        Object.Add(text);
    }

    public string Text { get => text.Text; set => text.Text = value; }
}
