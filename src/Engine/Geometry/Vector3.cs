namespace Merovane.Engine;

/// <summary>A place on the flat stage; z only orders drawing, smaller is nearer.</summary>
public readonly record struct Vector3(float X, float Y, float Z = 0)
{
    public static readonly Vector3 Zero;
    public static readonly Vector3 One = new(1, 1, 1);

    public float Length => MathF.Sqrt(X * X + Y * Y + Z * Z);

    public static implicit operator Vector3((float X, float Y) pair) => new(pair.X, pair.Y);
    public static implicit operator Vector3((float X, float Y, float Z) triple) => new(triple.X, triple.Y, triple.Z);
    public static implicit operator Vector3(Vector2 point) => new(point.X, point.Y);

    public static Vector3 operator +(Vector3 a, Vector3 b) => new(a.X + b.X, a.Y + b.Y, a.Z + b.Z);
    public static Vector3 operator -(Vector3 a, Vector3 b) => new(a.X - b.X, a.Y - b.Y, a.Z - b.Z);
    public static Vector3 operator *(Vector3 a, float factor) => new(a.X * factor, a.Y * factor, a.Z * factor);

    public static float Distance(Vector3 a, Vector3 b) => (a - b).Length;

    /// <summary>The point at a share of the way; exactly there at 1.</summary>
    public static Vector3 Lerp(Vector3 from, Vector3 to, float share) => share < 1 ? from + (to - from) * share : to;
}
