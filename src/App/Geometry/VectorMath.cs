namespace Merovane.App;

/// <summary>Distances and angles between two points.</summary>
public static class VectorMath
{
    public static double Distance2D(Vector3 p, Vector3 q) => Math.Sqrt((p.X - q.X) * (p.X - q.X) + (p.Y - q.Y) * (p.Y - q.Y));

    public static double Distance3D(Vector3 p, Vector3 q) => Math.Sqrt(Math.Pow(Distance2D(p, q), 2) + Math.Pow(q.Z - p.Z, 2));

    public static Vector2 Midpoint2D(Vector3 p, Vector3 q) => ((p.X + q.X) / 2, (p.Y + q.Y) / 2);

    /// <summary>The angle between the x axis and the line through two points, in radians from 0 to a quarter turn.</summary>
    public static double LineAngle(Vector3 p, Vector3 q)
    {
        if (Math.Pow(Distance3D(p, q), 2) < 1e-10)
            throw new ArgumentException("Vectors cannot be equal", $"{p} == {q}");
        double width = Math.Abs(p.X - q.X), height = Math.Abs(p.Y - q.Y);
        if (width < 0.00001)
            return Math.PI / 2;
        return height < 0.00001 ? 0 : Math.Atan2(height, width);
    }
}
