using SkiaSharp;

namespace Merovane.App;

/// <summary>The ground of a badge: a rounded box of ink with a tail below it.</summary>
public sealed class BadgeGround : Renderer
{
    public const float TailHeight = 16;

    private const float Radius = 16;

    private static readonly SKPath Tail = SKPath.ParseSvgPathData("M-12-1v1L0 16L12 0v-1z");

    private float tailX;

    public BadgeGround() => Color = Palette.Ink;

    /// <summary>Where the tail stands, from the left edge of the box.</summary>
    public float TailX { get => tailX; set => this.Change(static at => ref at.tailX, value); }

    public override void Draw(SKCanvas canvas, float alpha)
    {
        var paint = Paints.Fill(Color, alpha);
        Bounds.Draw(canvas, Radius, paint);
        canvas.Translate(tailX, Size.Y);
        canvas.DrawPath(Tail, paint);
    }
}
