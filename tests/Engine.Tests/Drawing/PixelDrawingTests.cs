using SkiaSharp;

namespace Merovane.Engine.Tests;

public sealed class PixelDrawingTests
{
    // The edge of a shape that is cut blends a little differently.
    private const int Blending = 64;

    [Theory]
    [InlineData(300, 200)]
    [InlineData(2100, 1100)] // Large enough for several processors.
    public void What_is_drawn_in_bands_equals_what_is_drawn_at_once_and_stays_within_its_parts(int width, int height)
    {
        var info = new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque);
        using SKBitmap banded = new(info), whole = new(info);
        SKRectI[] parts = [new(0, 0, width, height / 2), new(width / 3, height * 3 / 4, width - 7, height)];
        using var canvas = new SKCanvas(whole);
        using var drawing = new PixelDrawing(info, banded.GetPixels(), banded.RowBytes);
        for (var round = 0; round < 3; round++)
        {
            banded.Erase(SKColors.Orange);
            canvas.ResetMatrix();
            canvas.Clear(SKColors.Orange);
            foreach (var part in parts)
            {
                canvas.Save();
                canvas.ClipRect(part);
                Draw(canvas, round);
                canvas.Restore();
            }
            var notes = drawing.Begin();
            Draw(notes, round);
            drawing.Finish(parts);
            Assert.InRange(LargestDifference(whole.GetPixelSpan(), banded.GetPixelSpan()), 0, Blending);
        }
    }

    private static int LargestDifference(ReadOnlySpan<byte> one, ReadOnlySpan<byte> other)
    {
        var largest = 0;
        for (var i = 0; i < one.Length; i++)
            largest = Math.Max(largest, Math.Abs(one[i] - other[i]));
        return largest;
    }

    private static void Draw(SKCanvas canvas, int round)
    {
        canvas.Clear(SKColors.White);
        for (var i = 0; i < 40; i++)
        {
            canvas.SetMatrix(SKMatrix.CreateTranslation(i * 53, i * 27));
            canvas.DrawRoundRect(0, 0, 150 + round, 90, 20, 20, Paints.Fill(new Color(i / 40f, 0.5f, 0.2f)));
            canvas.SaveLayer(new SKRect(0, 0, 200, 200), Paints.Layer(0.5f));
            canvas.DrawRect(50, 50, 100, 100, Paints.Fill(Color.Black));
            canvas.Restore();
        }
    }
}
