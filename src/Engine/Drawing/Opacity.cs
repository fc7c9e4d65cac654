namespace Merovane.Engine;

/// <summary>How much of something is seen, from 0 to 1. The newest fade changes it, until somebody sets the value by hand.</summary>
public sealed class Opacity(Component owner) : IFilmed
{
    private const float Unseen = 0.001f;

    private float value = 1;
    private Motion? fade;
    private float goal;

    internal float Value
    {
        get => value;
        set
        {
            if (IsFading)
                Motion.Stop(this);
            Write(value);
        }
    }

    /// <summary>What is on its way out takes no clicks any more.</summary>
    public bool IsLeaving => IsFading && goal <= 0;

    private bool IsFading => fade is { IsOver: false };

    Film? IFilmed.Film => owner.Film;

    void IFilmed.OnChanged() => owner.Touch();

    /// <summary>Fades from what is seen now.</summary>
    /// <param name="atEnd">Runs before the completion, unless another fade or a value set by hand has taken over.</param>
    public void Fade(float to, float seconds, Action? done = null, Action? atEnd = null)
    {
        Motion.Stop(this);
        var from = value;
        goal = to;
        fade = new Motion(owner.Object)
        {
            Target = this,
            Ticks = MathF.Abs(to - from) > Unseen ? seconds / World.TickTime : 0,
            Change = share => Write(share < 1 ? from + (to - from) * share : to),
            AtEnd = atEnd,
            Done = done,
        };
        fade.Play();
    }

    private void Write(float newValue) => this.Change(static at => ref at.value, newValue);
}
