namespace Merovane.Engine;

/// <summary>A point or a size in the plane.</summary>
public readonly record struct Vector2(float X, float Y)
{
    public static readonly Vector2 Zero;

    public float Length => MathF.Sqrt(X * X + Y * Y);

    public static implicit operator Vector2((float X, float Y) pair) => new(pair.X, pair.Y);

    public static Vector2 operator +(Vector2 a, Vector2 b) => new(a.X + b.X, a.Y + b.Y);
    public static Vector2 operator -(Vector2 a, Vector2 b) => new(a.X - b.X, a.Y - b.Y);
    public static Vector2 operator *(Vector2 a, float factor) => new(a.X * factor, a.Y * factor);
}
