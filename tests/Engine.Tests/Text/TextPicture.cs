using SkiaSharp;

namespace Merovane.Engine.Tests;

/// <summary>A text drawn in black on white, and where its ink lies.</summary>
internal sealed class TextPicture
{
    private readonly SKBitmap bitmap = new(600, 300);

    public TextPicture(TextLayout layout, float x = 300, float y = 150)
    {
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.White);
        layout.Draw(canvas, x, y, Color.Black, 1);
        Measure();
    }

    public static FontLibrary Fonts() => new(FontFolder, "OpenSans-Regular SDF", "JetBrainsMono-Regular SDF", "Symbols-Regular SDF");

    public static string FontFolder { get; } = Path.Combine(AppContext.BaseDirectory, "Fonts");

    public byte[] Pixels => bitmap.Bytes;

    /// <summary>The smallest box around all ink.</summary>
    public SKRectI Ink { get; private set; } = new(int.MaxValue, int.MaxValue, int.MinValue, int.MinValue);

    /// <summary>The middle of the ink, finer than a pixel.</summary>
    public Vector2 Centre { get; private set; }

    private void Measure()
    {
        var (sum, x, y) = (0f, 0f, 0f);
        for (var row = 0; row < bitmap.Height; row++)
            for (var column = 0; column < bitmap.Width; column++)
            {
                var ink = 255 - bitmap.GetPixel(column, row).Red;
                if (ink == 0)
                    continue;
                Ink = new(Math.Min(Ink.Left, column), Math.Min(Ink.Top, row), Math.Max(Ink.Right, column + 1), Math.Max(Ink.Bottom, row + 1));
                (sum, x, y) = (sum + ink, x + ink * (column + 0.5f), y + ink * (row + 0.5f));
            }
        Centre = (x / sum, y / sum);
    }
}
