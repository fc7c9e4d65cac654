using SkiaSharp;

namespace Merovane.App;

/// <summary>The ground of a card's title: only its lower corners are round.</summary>
public sealed class CardPanel : Renderer
{
    private const float Radius = 18;

    public override void Draw(SKCanvas canvas, float alpha) =>
        RoundBox.DrawField(canvas, Bounds, Bounds with { Y = Bounds.Y - Radius, Height = Bounds.Height + Radius }, Radius, Paints.Fill(Color, alpha));
}
