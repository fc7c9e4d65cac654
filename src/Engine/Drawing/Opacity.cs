namespace Merovane.Engine;

/// <summary>
/// How much of something is seen, from 0 to 1. One fade at a time may change it: the newest one,
/// until somebody sets the value by hand.
/// </summary>
public sealed class Opacity(Component owner, float value = 1) : IFilmed
{
    private float value = value;

    /// <summary>What is faded.</summary>
    public Component Owner { get; } = owner;

    public float Value
    {
        get => value;
        set
        {
            Fader = null;
            Write(value);
        }
    }

    /// <summary>The fade that may change the value; one that was replaced stays here, as a sign that the value is halfway.</summary>
    public Motion? Fader { get; set; }

    /// <summary>Where the fade leads.</summary>
    public float Goal { get; set; }

    /// <summary>What is on its way out takes no clicks any more.</summary>
    internal bool IsLeaving => IsFading && Goal <= 0;

    public bool IsFading => Fader is { IsOver: false };

    /// <summary>Changes the value for a fade, unless another one has taken over.</summary>
    public void Fade(Motion by, float newValue)
    {
        if (Fader == by)
            Write(newValue);
    }

    Film? IFilmed.Film => Owner.Film;

    void IFilmed.OnChanged() => Owner.Touch();

    private void Write(float newValue) => this.Change(static at => ref at.value, newValue);
}
