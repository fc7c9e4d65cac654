namespace Merovane.Engine;

/// <summary>Makes its object a flat interface of 1334 × 750 stage units over the scenes; higher orders lie on top, wherever they hang.</summary>
public sealed class Canvas : Component
{
    public int Order { get; init; }
}
