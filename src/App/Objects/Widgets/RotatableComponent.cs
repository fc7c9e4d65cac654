namespace Merovane.App;

/// <summary>Spins while it works, faster during the first second, and turns back to rest when it stops.</summary>
public sealed class RotatableComponent : Component
{
    private Routine? spin;

    /// <summary>Full speed in degrees a second, with the clock.</summary>
    public required float ZAngle { get; init; }

    public float StopRotateDuration { get; init; } = 0.5f;

    public void StartRotate()
    {
        spin?.Stop();
        spin = StartRoutine(Spin());
    }

    public void StopRotate(Action? done)
    {
        spin?.Stop();
        var angle = (Rotation % 360 + 360) % 360;
        AppUtils.RotateZRoutine(this, -angle, StopRotateDuration)(() => done?.Invoke());
    }

    private IEnumerator<Wait> Spin()
    {
        for (var time = World.TickTime; ; time += World.TickTime)
        {
            Rotation -= ZAngle * MathF.Min(time, 1) * World.TickTime;
            yield return Wait.Tick;
        }
    }
}
