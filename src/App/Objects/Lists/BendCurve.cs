using SkiaSharp;

namespace Merovane.App;

/// <summary>The curves of arrows between the parts of a linked list, in stage units.</summary>
internal static class BendCurve
{
    /// <summary>From a node to the next: straight between neighbours, an S to a node that stands lower, and a hill over those between.</summary>
    public static SKPath BetweenNodes(Vector2 start, Vector2 end, float hill)
    {
        // The bends were found in world units.
        var (x, y) = ((end.X - start.X) / Stage.UnitsPerWorldUnit, MathF.Abs(end.Y - start.Y) / Stage.UnitsPerWorldUnit);
        if (hill > 0)
            return OverHill(start, end, hill * Stage.UnitsPerWorldUnit);
        if (y < 0.001f)
            return Cubic(start, start, end, end);
        var (near, far) = (MathF.Max(0, 1 - y), MathF.Max(0, MathF.Abs(x) - 2));
        return Cubic(start,
            (end.X + Stage.UnitsPerWorldUnit * (far - near - (x - 1.5f) / 1.256f * 1.67f), start.Y),
            (start.X + Stage.UnitsPerWorldUnit * (near - far + (x - 1.5f) * 1.48f), end.Y),
            end);
    }

    /// <summary>From the left of a name around to a node below it, or straight to a node beside it.</summary>
    public static SKPath FromName(Box name, Vector2 end)
    {
        if (end.Y > name.Y && end.Y < name.Bottom)
            return Cubic((name.Right, name.Middle.Y), (name.Right, name.Middle.Y), end, end);
        var bend = end.X - 92;
        return Cubic((name.X + 3, name.Middle.Y), (bend, name.Middle.Y), (bend, end.Y - 6), end);
    }

    /// <summary>From a name down into a node.</summary>
    public static SKPath Down(Box name, Vector2 end)
    {
        var middle = (name.Bottom + end.Y) / 2;
        return Cubic((name.Middle.X, name.Bottom), (name.Middle.X, middle), (end.X, middle), end);
    }

    /// <summary>Two curves that meet in the middle. Their bends are shares of the way, so that the hill keeps its shape while the nodes move together.</summary>
    private static SKPath OverHill(Vector2 start, Vector2 end, float height)
    {
        var (top, way) = (start.Y - height, end.X - start.X);
        using var path = new SKPathBuilder();
        path.MoveTo(start.X, start.Y);
        path.CubicTo(start.X + 0.358f * way, start.Y, start.X + 0.107f * way, top, start.X + 0.535f * way, top);
        path.CubicTo(end.X - 0.038f * way, top, end.X - 0.289f * way, end.Y, end.X, end.Y);
        return path.Detach();
    }

    private static SKPath Cubic(Vector2 start, Vector2 first, Vector2 second, Vector2 end)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(start.X, start.Y);
        path.CubicTo(first.X, first.Y, second.X, second.Y, end.X, end.Y);
        return path.Detach();
    }
}
