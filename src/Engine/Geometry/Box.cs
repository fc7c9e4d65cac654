using SkiaSharp;

namespace Merovane.Engine;

/// <summary>A rectangle in stage units: its upper left corner and its size, y down.</summary>
public readonly record struct Box(float X, float Y, float Width, float Height)
{
    public float Right => X + Width;
    public float Bottom => Y + Height;
    public Vector2 Middle => (X + Width / 2, Y + Height / 2);

    public bool Contains(Vector2 point) => point.X >= X && point.X <= Right && point.Y >= Y && point.Y <= Bottom;

    /// <summary>The box grown by this much on every side.</summary>
    public Box Grown(float by) => new(X - by, Y - by, Width + 2 * by, Height + 2 * by);

    public Box Moved(float x, float y) => this with { X = X + x, Y = Y + y };

    public SKRect ToSkia() => new(X, Y, Right, Bottom);
}
