namespace Merovane.Engine;

/// <summary>The free room along the inner edges of a box.</summary>
public readonly record struct Padding(float Left, float Top, float Right, float Bottom)
{
    public static implicit operator Padding(float everywhere) => new(everywhere, everywhere, everywhere, everywhere);
}
