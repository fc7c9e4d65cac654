using SkiaSharp;

namespace Merovane.Engine.Tests;

public sealed class PixelDrawingTests
{
    // The edges of shapes that are cut blend a little differently.
    private const int Blending = 4;
    private const int FewBytes = 2000;

    private const int Shapes = 400;

    [Theory]
    [InlineData(300, 200)]
    [InlineData(2100, 1100)] // Large enough for several processors.
    public void What_is_drawn_in_bands_equals_what_is_drawn_at_once(int width, int height)
    {
        var info = new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque);
        using SKBitmap banded = new(info), whole = new(info);
        SKRectI[] parts = [new(0, 0, width, height / 2), new(width / 3, height / 4, width - 7, height)];
        using var canvas = new SKCanvas(whole);
        using var drawing = new PixelDrawing(info, banded.GetPixels(), banded.RowBytes);
        for (var round = 0; round < 5; round++)
        {
            banded.Erase(SKColors.Orange);
            canvas.Clear(SKColors.Orange);
            Draw(canvas, parts);
            Draw(drawing.Begin(), parts);
            drawing.Finish(parts);
            Assert.InRange(CountDifferences(whole.GetPixelSpan(), banded.GetPixelSpan()), 0, FewBytes);
        }
    }

    private static int CountDifferences(ReadOnlySpan<byte> one, ReadOnlySpan<byte> other)
    {
        var count = 0;
        for (var i = 0; i < one.Length; i++)
            if (Math.Abs(one[i] - other[i]) > Blending)
                count++;
        return count;
    }

    /// <summary>Like a picture whose changes overlap: much of it is drawn twice.</summary>
    private static void Draw(SKCanvas canvas, SKRectI[] parts)
    {
        foreach (var part in parts)
        {
            canvas.Save();
            canvas.ClipRect(part);
            canvas.Clear(SKColors.White);
            for (var i = 0; i < Shapes; i++)
            {
                canvas.SetMatrix(SKMatrix.CreateTranslation(i * 53 % canvas.DeviceClipBounds.Right, i * 27 % canvas.DeviceClipBounds.Bottom));
                canvas.DrawRoundRect(0, 0, 150, 90, 20, 20, Paints.Fill(new Color((float)i / Shapes, 0.5f, 0.2f), 0.5f));
            }
            canvas.Restore();
        }
    }
}
