using SkiaSharp;

namespace Merovane.App;

/// <summary>The half ring of a dial in sections of equal size, from the right over the top to the left.</summary>
internal sealed class SpeedometerFace : Figure
{
    /// <summary>The angle of a section.</summary>
    public const float Step = 45;

    private const float Radius = 108;
    private const float Width = 20;
    private const float Gap = 4;

    public required IReadOnlyList<Color> Sections { get; init; }

    public override Box Bounds => new Box(-Radius, -Radius, 2 * Radius, 2 * Radius).Grown(Width / 2);

    protected override void Draw(SKCanvas canvas)
    {
        for (var i = 0; i < Sections.Count; i++)
            canvas.DrawArc(new SKRect(-Radius, -Radius, Radius, Radius), -(i + 0.5f) * Step + Gap / 2, Step - Gap, false, Paints.Stroke(Sections[i], 1, Width, SKStrokeCap.Butt));
    }
}
