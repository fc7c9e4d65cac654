namespace Merovane.App;

/// <summary>Shakes its object for a moment to draw the eye to it, and leaves it exactly where and how it was.</summary>
public sealed class ShakeComponent : Component
{
    private const float StopAmplitude = 0.01f;

    private Vector3 restPosition;
    private Vector3 restScale;
    private Action? endCallback;

    public ShakeType ShakeType { get; init; }

    /// <summary>The first swing: a way in units of the scene or canvas, for a zoom a share of the scale.</summary>
    public float Amplitude { get; init; } = 0.1f;

    /// <summary>The share of the swing that every tick takes away.</summary>
    public float Interpolation { get; init; } = 0.05f;

    /// <summary>The pace of the swing in radians a second.</summary>
    public float Speed { get; init; } = 60;

    /// <summary>Starts to shake, anew if it shakes already; the completion runs when the shake has died out.</summary>
    public void StartShaking(Action? done = null) => BeginShake(Amplitude, done);

    /// <summary>Mirrors the swing of another shake that starts at the same time.</summary>
    public void StartShakingInOppositeDirection(Action? done = null) => BeginShake(-Amplitude, done);

    /// <summary>Ends the shake at once; its completion never runs.</summary>
    public void StopShaking()
    {
        endCallback = null;
        Motion.Stop(this);
    }

    private void BeginShake(float amplitude, Action? done)
    {
        StopShaking();
        endCallback = done;
        restPosition = Position;
        restScale = Scale;
        var left = 1 - Math.Clamp(Interpolation, 0, 1);
        new Motion(Object)
        {
            Target = this,
            Ticks = left < 1 ? MathF.Max(1, MathF.Ceiling(MathF.Log(StopAmplitude / Amplitude) / MathF.Log(left))) : float.PositiveInfinity,
            Change = _ =>
            {
                amplitude *= left;
                Swing(amplitude * MathF.Sin(World.Current.Time * Speed));
            },
            Done = Rest,
        }.Play();
    }

    private void Swing(float offset)
    {
        if (ShakeType == ShakeType.Zoom)
            Scale = restScale + (-offset, offset);
        else
            Position = restPosition + (ShakeType == ShakeType.Horizontal ? (offset, 0) : (0, offset));
    }

    private void Rest()
    {
        Position = restPosition;
        Scale = restScale;
        var done = endCallback;
        endCallback = null;
        done?.Invoke();
    }
}
