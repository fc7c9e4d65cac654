namespace Merovane.Engine;

/// <summary>Shows what lies below its object only inside the object's box.</summary>
public sealed class Mask : Component
{
    public float Radius { get; init; }
}
