namespace Merovane.App;

/// <summary>The red dot that says: here is something new.</summary>
public sealed class AlertDot : Shape
{
    public AlertDot()
    {
        Size = (28, 28);
        Radius = 14;
        Color = Palette.Mist;
        Object.Add(new Shape { Position = (4, 4), Size = (20, 20), Radius = 10, Color = Palette.Alert });
    }
}
