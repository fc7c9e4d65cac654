namespace Merovane.App;

/// <summary>Where something stands in the width of its column.</summary>
public enum RectAlignment
{
    Center,
    Left,
}
