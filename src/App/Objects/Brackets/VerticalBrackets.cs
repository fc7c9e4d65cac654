namespace Merovane.App;

/// <summary>A bracket to the left of cells that stand in a column.</summary>
public sealed class VerticalBrackets() : RunBrackets(BracketSide.Left)
{
    protected override float Middle { get => WorldPosition.Y; set => WorldPosition = WorldPosition with { Y = value }; }
}
