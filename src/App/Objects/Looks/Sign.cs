using SkiaSharp;

namespace Merovane.App;

/// <summary>A badge that stands by itself: beside its meaning in a legend, or above a node.</summary>
public sealed class Sign(Badge badge) : Figure
{
    private const float Radius = 17;

    public override Box Bounds => new Box(Object.LocalBox.Middle.X, Object.LocalBox.Middle.Y, 0, 0).Grown(Radius);

    public override string Describe() => $"sign {badge}";

    protected override void Draw(SKCanvas canvas) => badge.Draw(canvas, Bounds.Middle);
}
