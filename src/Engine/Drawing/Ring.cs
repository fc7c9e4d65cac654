using SkiaSharp;

namespace Merovane.Engine;

/// <summary>An arc with round ends along the inner edge of its object's box, as dials have it.</summary>
public sealed class Ring : Renderer
{
    private float thickness;
    private float start;
    private float sweep = 360;

    public float Thickness { get => thickness; set => this.Change(static at => ref at.thickness, value); }

    /// <summary>Degrees with the clock from twelve to where the arc begins.</summary>
    public float Start { get => start; set => this.Change(static at => ref at.start, value); }

    /// <summary>Degrees with the clock that the arc covers.</summary>
    public float Sweep { get => sweep; set => this.Change(static at => ref at.sweep, value); }

    public override void Draw(SKCanvas canvas, float alpha)
    {
        if (sweep > 0)
            canvas.DrawArc(Bounds.Grown(-thickness / 2).ToSkia(), start - 90, sweep, useCenter: false, Paints.Stroke(Color, alpha, thickness));
    }

    public override string Describe() => $"{Color} {start:F0} {sweep:F0}";
}
