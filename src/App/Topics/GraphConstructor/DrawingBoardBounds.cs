namespace Merovane.App.Topics.GraphConstructor;

/// <summary>Where vertices may stand: half a unit inside the board, and never so near to each other that an edge between them would not be seen.</summary>
public static class DrawingBoardBounds
{
    /// <summary>The board on the stage.</summary>
    public static readonly Box Board = new(32, 104, 1270, 486);

    private const float Margin = 0.5f;
    private const float LeastDistance = 1;
    private const int Directions = 180;

    private static readonly Vector3 UpperLeft = Stage.ToWorld((Board.X, Board.Y));
    private static readonly Vector3 LowerRight = Stage.ToWorld((Board.Right, Board.Bottom));

    /// <summary>The nearest place inside the board.</summary>
    public static Vector3 Limit(Vector3 place, float margin = Margin) => (
        Math.Clamp(place.X, UpperLeft.X + margin, LowerRight.X - margin),
        Math.Clamp(place.Y, LowerRight.Y + margin, UpperLeft.Y - margin), place.Z);

    public static bool AreTooNear(Vector3 one, Vector3 other) => Distance(one, other) < 0.999f * LeastDistance;

    /// <summary>The place nearest to a wish that is free between the others.</summary>
    public static Vector3 FindRoom(Vector3 wish, IReadOnlyList<Vector3> others)
    {
        wish = Limit(wish);
        if (IsFree(wish))
            return wish;
        var (nearest, least) = (wish, float.MaxValue);
        foreach (var place in others.SelectMany(other => PlacesAround(other, wish)))
            if (Distance(place, wish) is var distance && distance < least && IsFree(place))
                (nearest, least) = (place, distance);
        return nearest;

        bool IsFree(Vector3 place)
        {
            if (Limit(place) != place)
                return false;
            foreach (var other in others)
                if (AreTooNear(place, other))
                    return false;
            return true;
        }
    }

    /// <summary>Begins on the side of the wish, so that a vertex that is pushed keeps its way.</summary>
    private static IEnumerable<Vector3> PlacesAround(Vector3 other, Vector3 wish)
    {
        var first = MathF.Atan2(wish.Y - other.Y, wish.X - other.X);
        for (var i = 0; i < Directions; i++)
        {
            var (sin, cos) = MathF.SinCos(first + i * MathF.Tau / Directions);
            yield return wish with { X = other.X + LeastDistance * cos, Y = other.Y + LeastDistance * sin };
        }
    }

    private static float Distance(Vector3 one, Vector3 other) => Vector3.Distance(one.WithZ(0), other.WithZ(0));
}
