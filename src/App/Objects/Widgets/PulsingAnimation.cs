using SkiaSharp;

namespace Merovane.App;

/// <summary>Rings that run out from behind a vertex, one after another, as long as they are seen. Its size is that of the vertex.</summary>
public sealed class PulsingAnimation : Figure
{
    private const int RoundTicks = 90;
    private const int RingCount = 3;
    private const float RingShare = 0.6f;
    private const float Growth = 0.6f;
    private const float Strength = 0.6f;

    public PulsingAnimation() => Color = Palette.Look;

    protected override Box Reach => Bounds.Grown(Growth * Size.X / 2 + 1);

    public override string Describe() => "pulse";

    protected override void Draw(SKCanvas canvas)
    {
        var share = World.Current.TickCount % RoundTicks / (float)RoundTicks;
        for (var i = 0; i < RingCount; i++)
        {
            var way = (share - i * (1 - RingShare) / (RingCount - 1)) / RingShare;
            if (way is > 0 and < 1)
                canvas.DrawCircle(Bounds.Middle.X, Bounds.Middle.Y, Size.X / 2 * (1 + Growth * way), Paints.Fill(Color, Strength * (1 - way)));
        }
        DrawAgainIn(1);
    }
}
