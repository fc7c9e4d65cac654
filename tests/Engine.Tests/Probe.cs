namespace Merovane.Engine.Tests;

/// <summary>A component that writes down which of its hooks ran.</summary>
internal sealed class Probe(List<string> log) : Component
{
    public Action? WhenCreated { get; init; }
    public Action? WhenDestroyed { get; init; }

    protected override void OnCreate()
    {
        log.Add($"{Name} create");
        WhenCreated?.Invoke();
    }

    protected override void OnEnable() => log.Add($"{Name} enable");
    protected override void OnDisable() => log.Add($"{Name} disable");

    protected override void OnDestroy()
    {
        log.Add($"{Name} destroy");
        WhenDestroyed?.Invoke();
    }
}
