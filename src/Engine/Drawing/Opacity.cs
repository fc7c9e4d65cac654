namespace Merovane.Engine;

/// <summary>
/// How much of something is seen, from 0 to 1. One fade at a time may change it: the newest one,
/// until somebody sets the value by hand.
/// </summary>
public sealed class Opacity(Component owner) : IFilmed
{
    private const float Unseen = 0.001f;

    private float value = 1;
    private Motion? fader;
    private float goal;

    internal float Value
    {
        get => value;
        set
        {
            fader = null;
            Write(value);
        }
    }

    /// <summary>What is on its way out takes no clicks any more.</summary>
    public bool IsLeaving => fader is { IsOver: false } && goal <= 0;

    Film? IFilmed.Film => owner.Film;

    void IFilmed.OnChanged() => owner.Touch();

    /// <summary>Fades from what is seen now.</summary>
    /// <param name="atEnd">Runs before the completion, unless another fade or a value set by hand has taken over.</param>
    public void Fade(float to, float seconds, Action? done = null, Action? atEnd = null)
    {
        Motion.Stop(this);
        var from = value;
        Motion motion = null!;
        fader = motion = new Motion(owner.Object)
        {
            Target = this,
            Ticks = MathF.Abs(to - from) > Unseen ? seconds / World.TickTime : 0,
            Change = share =>
            {
                if (fader == motion)
                    Write(share < 1 ? from + (to - from) * share : to);
            },
            AtEnd = () =>
            {
                if (fader == motion)
                    atEnd?.Invoke();
            },
            Done = done,
        };
        goal = to;
        motion.Play();
    }

    private void Write(float newValue) => this.Change(static at => ref at.value, newValue);
}
