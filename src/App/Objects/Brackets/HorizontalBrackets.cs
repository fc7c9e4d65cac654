namespace Merovane.App;

/// <summary>A bracket under cells that stand in a row.</summary>
public sealed class HorizontalBrackets() : RunBrackets(BracketSide.Below)
{
    protected override float Middle { get => GetX(); set => WorldPosition = WorldPosition.WithX(value); }

    public float GetX() => WorldPosition.X;
}
