using SkiaSharp;

namespace Merovane.Engine;

/// <summary>An arc with round ends along the inner edge of its object's box, as dials have it.</summary>
public sealed class Ring : Renderer
{
    private float sweep = 360;

    public float Thickness { get; init; }

    /// <summary>Degrees with the clock from twelve to where the arc begins.</summary>
    public float Start { get; init; }

    /// <summary>Degrees with the clock that the arc covers.</summary>
    public float Sweep { get => sweep; set => this.Change(static at => ref at.sweep, value); }

    public override void Draw(SKCanvas canvas, float alpha)
    {
        if (sweep > 0)
            canvas.DrawArc(Bounds.Grown(-Thickness / 2).ToSkia(), Start - 90, sweep, useCenter: false, Paints.Stroke(Color, alpha, Thickness));
    }

    public override string Describe() => $"{Color} {Start:F0} {sweep:F0}";
}
