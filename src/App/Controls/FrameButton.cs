namespace Merovane.App;

/// <summary>Makes the icon buttons along the upper edge of the stage.</summary>
public static class FrameButton
{
    public static SmallActionButton Create(string name, string icon, float x, Action? callback = null, float y = 24) => new()
    {
        Name = name,
        Style = ButtonStyle.Icon,
        Icon = icon,
        Callback = callback,
        Position = (x, y),
        Size = (64, 64),
    };
}
