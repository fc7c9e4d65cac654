namespace Merovane.Engine;

/// <summary>Which edge of every line stands at the point where a text is drawn.</summary>
public enum HorizontalAlign
{
    Left,
    Center,
    Right
}
