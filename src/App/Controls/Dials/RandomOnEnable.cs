namespace Merovane.App;

/// <summary>Gives a dial a new random value each time it is shown.</summary>
public sealed class RandomOnEnable(IValueInput dial) : Component
{
    protected override void OnEnable() => dial.SetRandomValue();
}
