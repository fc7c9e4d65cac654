namespace Merovane.Engine;

/// <summary>Puts the active children of its object side by side.</summary>
public sealed class Row : Lineup
{
    protected override Vector2 Turn(Vector2 size) => size;
}
