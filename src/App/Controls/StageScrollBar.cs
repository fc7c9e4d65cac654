namespace Merovane.App;

/// <summary>Makes the scroll bars along the right edge of the stage.</summary>
public static class StageScrollBar
{
    private const float Top = 22;
    private const float Width = 8;

    public static ScrollBar For(ScrollView view) => new(view)
    {
        Color = Palette.ScrollThumb,
        ActiveColor = Palette.Slate,
        Position = (1312, view.Position.Y + Top),
        Size = (Width, view.Size.Y - 2 * Top),
    };
}
