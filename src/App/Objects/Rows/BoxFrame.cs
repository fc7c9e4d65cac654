using SkiaSharp;

namespace Merovane.App;

/// <summary>The line around boxes: a glass that is open at the top, or two rails between which they wait.</summary>
public sealed class BoxFrame : Renderer
{
    private const float LineWidth = 5;
    private const float Radius = 16;

    public bool IsGlass { get; init; }

    public override string Describe() => IsGlass ? $"glass {Color}" : $"rails {Color}";

    public override void Draw(SKCanvas canvas, float alpha)
    {
        var (box, line) = (Bounds, Paints.Stroke(Color, alpha, LineWidth));
        using var path = new SKPathBuilder();
        path.MoveTo(box.X, box.Y);
        if (IsGlass)
        {
            path.ArcTo(new SKPoint(box.X, box.Bottom), new SKPoint(box.Right, box.Bottom), Radius);
            path.ArcTo(new SKPoint(box.Right, box.Bottom), new SKPoint(box.Right, box.Y), Radius);
            path.LineTo(box.Right, box.Y);
        }
        else
        {
            path.LineTo(box.Right, box.Y);
            path.MoveTo(box.X, box.Bottom);
            path.LineTo(box.Right, box.Bottom);
        }
        using var shape = path.Detach();
        canvas.DrawPath(shape, line);
    }
}
