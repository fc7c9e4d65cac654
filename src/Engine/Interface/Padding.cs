namespace Merovane.Engine;

/// <summary>The free room along the inner edges of a box.</summary>
public readonly record struct Padding(float Left, float Top, float Right, float Bottom);
