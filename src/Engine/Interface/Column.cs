namespace Merovane.Engine;

/// <summary>Puts the active children of its object below each other.</summary>
public sealed class Column : Lineup
{
    protected override Vector2 Turn(Vector2 size) => (size.Y, size.X);
}
