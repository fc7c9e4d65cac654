namespace Merovane.Engine;

/// <summary>How much of something is seen, from 0 to 1, and whose turn it is to fade it.</summary>
public sealed class Opacity(Component owner, float value = 1)
{
    private float value = value;

    /// <summary>What is faded.</summary>
    public Component Owner { get; } = owner;

    public Turn Turn { get; } = new();

    public float Value
    {
        get => value;
        set
        {
            if (this.value == value)
                return;
            this.value = value;
            Owner.Touch();
        }
    }
}
