using SkiaSharp;

namespace Merovane.Engine;

/// <summary>A look as pixels. To draw them again, also fainter or a few pixels farther, takes a fraction of the time.</summary>
internal sealed class Sprite : IDisposable
{
    private const float Tolerance = 0.02f;

    private readonly SKImage pixels;
    private readonly SKPointI corner;
    private readonly SKMatrix matrix;

    /// <param name="matrix">Leads from the look's own units to the pixels of the canvas.</param>
    /// <param name="reach">The room of everything drawn, in the look's own units.</param>
    public Sprite(SKMatrix matrix, Box reach, Action<SKCanvas> draw)
    {
        this.matrix = matrix;
        var room = SKRectI.Ceiling(matrix.MapRect(reach.ToSkia()), outwards: true);
        corner = room.Location;
        var (width, height) = (Math.Max(1, room.Width), Math.Max(1, room.Height));
        Area = width * height;
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        surface.Canvas.SetMatrix(matrix.PostConcat(SKMatrix.CreateTranslation(-corner.X, -corner.Y)));
        draw(surface.Canvas);
        pixels = surface.Snapshot();
    }

    public int Area { get; }

    /// <summary>Whether a thing looks the same, pixel by pixel, after such a way.</summary>
    public static bool IsWhole(float pixels) => MathF.Abs(pixels - MathF.Round(pixels)) < Tolerance;

    /// <summary>Draws nothing and answers false when the look has another size now, or lies between the pixels.</summary>
    public bool TryDraw(SKCanvas canvas, SKMatrix now, float alpha)
    {
        var (x, y) = (now.TransX - matrix.TransX, now.TransY - matrix.TransY);
        if (now.PostConcat(SKMatrix.CreateTranslation(-x, -y)) != matrix || !IsWhole(x) || !IsWhole(y))
            return false;
        canvas.Save();
        canvas.ResetMatrix();
        canvas.DrawImage(pixels, corner.X + MathF.Round(x), corner.Y + MathF.Round(y), SKSamplingOptions.Default, alpha < 1 ? Paints.Layer(alpha) : null);
        canvas.Restore();
        return true;
    }

    public void Dispose() => pixels.Dispose();
}
