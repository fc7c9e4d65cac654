using SkiaSharp;

namespace Merovane.Engine;

/// <summary>
/// Draws into plain pixels. What is drawn is only noted at first, and then done band by band.
/// On a screen of high density several processors share a large change.
/// </summary>
public sealed class PixelDrawing(SKImageInfo info, nint pixels, int rowBytes) : IDisposable
{
    // So many stay at hand in a processor while one look after the other is drawn over them.
    private const int PixelsAtHand = 500_000;

    // Smaller pictures are done soon enough by one processor, and in less memory.
    private const int DensePicture = 2_000_000;

    // Less is done before another processor has woken up.
    private const int WorthSharing = 400_000;

    private static readonly ParallelOptions Sharing = new() { MaxDegreeOfParallelism = Math.Min(4, Environment.ProcessorCount) };

    private readonly SKPictureRecorder notes = new();
    private readonly List<SKRectI> bands = [];

    /// <summary>The canvas for the next drawing, which lies over the one before.</summary>
    public SKCanvas Begin() => notes.BeginRecording(info.Rect);

    /// <param name="parts">Where something was drawn. They may overlap.</param>
    public void Finish(ReadOnlySpan<SKRectI> parts)
    {
        using var drawing = notes.EndRecording();
        var area = 0;
        foreach (var part in parts)
            area += part.Width * part.Height;
        var isLarge = area >= WorthSharing;
        Cut(parts, isLarge ? Math.Max(1, PixelsAtHand / info.Width) : info.Height);
        if (isLarge && info.Width * info.Height >= DensePicture)
            Parallel.For(0, bands.Count, Sharing, i => Draw(drawing, bands[i]));
        else
            foreach (var band in bands)
                Draw(drawing, band);
    }

    public void Dispose() => notes.Dispose();

    /// <summary>No two bands share a pixel, or what is see-through would be blended twice there.</summary>
    private void Cut(ReadOnlySpan<SKRectI> parts, int height)
    {
        bands.Clear();
        for (var top = 0; top < info.Height; top += height)
        {
            var band = new SKRectI(0, top, info.Width, Math.Min(top + height, info.Height));
            foreach (var part in parts)
                if (band.IntersectsWith(part))
                {
                    bands.Add(band);
                    break;
                }
        }
    }

    private void Draw(SKPicture drawing, SKRectI band)
    {
        using var surface = SKSurface.Create(info.WithSize(band.Size), pixels + band.Top * rowBytes, rowBytes);
        surface.Canvas.DrawPicture(drawing, 0, -band.Top);
    }
}
