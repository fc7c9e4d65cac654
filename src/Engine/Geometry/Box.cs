using System.Numerics;
using SkiaSharp;

namespace Merovane.Engine;

/// <summary>A rectangle in stage units: its upper left corner and its size, y down.</summary>
public readonly record struct Box(float X, float Y, float Width, float Height)
{
    public float Right => X + Width;
    public float Bottom => Y + Height;
    public float Area => Width * Height;
    public Vector2 Middle => (X + Width / 2, Y + Height / 2);

    public bool Contains(Vector2 point) => point.X >= X && point.X <= Right && point.Y >= Y && point.Y <= Bottom;

    /// <summary>The box grown by this much on every side.</summary>
    public Box Grown(float by) => new(X - by, Y - by, Width + 2 * by, Height + 2 * by);

    public Box Moved(float x, float y) => this with { X = X + x, Y = Y + y };

    /// <summary>The smallest box around both.</summary>
    public Box Around(Box other)
    {
        var (x, y) = (MathF.Min(X, other.X), MathF.Min(Y, other.Y));
        return new(x, y, MathF.Max(Right, other.Right) - x, MathF.Max(Bottom, other.Bottom) - y);
    }

    /// <summary>What of this box lies in another one; it has no size when they do not meet.</summary>
    public Box Within(Box other)
    {
        var (x, y) = (MathF.Max(X, other.X), MathF.Max(Y, other.Y));
        return new(x, y, MathF.Max(0, MathF.Min(Right, other.Right) - x), MathF.Max(0, MathF.Min(Bottom, other.Bottom) - y));
    }

    public bool Meets(Box other) => X < other.Right && other.X < Right && Y < other.Bottom && other.Y < Bottom;

    /// <summary>The upright box around this one after it was moved, scaled or turned.</summary>
    internal Box Transformed(Matrix3x2 m)
    {
        var middle = System.Numerics.Vector2.Transform(new(X + Width / 2, Y + Height / 2), m);
        var width = MathF.Abs(Width * m.M11) + MathF.Abs(Height * m.M21);
        var height = MathF.Abs(Width * m.M12) + MathF.Abs(Height * m.M22);
        return new(middle.X - width / 2, middle.Y - height / 2, width, height);
    }

    /// <summary>Draws the box with round corners.</summary>
    public void Draw(SKCanvas canvas, float radius, SKPaint paint) => canvas.DrawRoundRect(ToSkia(), radius, radius, paint);

    public static Box FromSkia(SKRect box) => new(box.Left, box.Top, box.Width, box.Height);

    public SKRect ToSkia() => new(X, Y, Right, Bottom);
}
