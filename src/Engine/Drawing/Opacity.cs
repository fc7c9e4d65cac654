namespace Merovane.Engine;

/// <summary>
/// How much of something is seen, from 0 to 1. One fade at a time may change it: the newest one,
/// until somebody sets the value by hand.
/// </summary>
public sealed class Opacity(Component owner, float value = 1)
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

    public bool IsFading => Fader is { IsOver: false };

    /// <summary>Changes the value for a fade, unless another one has taken over.</summary>
    public void Fade(Motion by, float newValue)
    {
        if (Fader == by)
            Write(newValue);
    }

    private void Write(float newValue)
    {
        if (value == newValue)
            return;
        value = newValue;
        Owner.Touch();
    }
}
