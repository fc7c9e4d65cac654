using SkiaSharp;

namespace Merovane.App;

/// <summary>The ground of a card's title: only its lower corners are round.</summary>
public sealed class CardPanel : Renderer
{
    private const float Radius = 18;

    public override void Draw(SKCanvas canvas, float alpha)
    {
        var box = Bounds.ToSkia();
        canvas.Save();
        canvas.ClipRect(box);
        box.Top -= Radius;
        canvas.DrawRoundRect(box, Radius, Radius, Paints.Fill(Color, alpha));
        canvas.Restore();
    }
}
