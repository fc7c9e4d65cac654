using System.Numerics;

namespace Merovane.Engine;

/// <summary>The fixed stage: 1334 × 750 units, seen by a camera that shows 75 of them for each world unit.</summary>
public static class Stage
{
    public const float Width = 1334;
    public const float Height = 750;
    public const float UnitsPerWorldUnit = 75;

    /// <summary>Further than any window shows beside the stage.</summary>
    public const float Surroundings = 10_000;

    /// <summary>The stage point (y down, from the upper left corner) at which a world point is seen.</summary>
    public static Vector2 ToStage(Vector3 world) =>
        (Width / 2 + world.X * UnitsPerWorldUnit, Height / 2 - world.Y * UnitsPerWorldUnit);

    public static Vector3 ToWorld(Vector2 stage) =>
        ((stage.X - Width / 2) / UnitsPerWorldUnit, (Height / 2 - stage.Y) / UnitsPerWorldUnit);

    /// <summary>A way on the stage, y down, as one in the world.</summary>
    public static Vector3 ToWorldWay(Vector2 way) => (way.X / UnitsPerWorldUnit, -way.Y / UnitsPerWorldUnit);

    /// <summary>Turns a matrix of world units, y up, into one from stage units, y down, to the stage.</summary>
    internal static Matrix3x2 FromWorld(Matrix3x2 m)
    {
        var place = ToStage((m.M31, m.M32));
        return new(m.M11, -m.M12, -m.M21, m.M22, place.X, place.Y);
    }
}
