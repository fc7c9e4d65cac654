namespace Merovane.App;

/// <summary>Where a bracket stands, seen from what it embraces.</summary>
public enum BracketSide
{
    Below,
    Left,
    Right,
}
