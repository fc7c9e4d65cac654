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

    /// <param name="parts">Nothing is drawn outside.</param>
    public void Finish(ReadOnlySpan<SKRectI> parts)
    {
        using var drawing = notes.EndRecording();
        var area = 0;
        foreach (var part in parts)
            area += part.Width * part.Height;
        var isShared = area >= WorthSharing && info.Width * info.Height >= DensePicture;
        bands.Clear();
        foreach (var part in parts)
            Cut(part, isShared ? Math.Min(PixelsAtHand, area / Sharing.MaxDegreeOfParallelism) : PixelsAtHand);
        if (isShared)
            Parallel.For(0, bands.Count, Sharing, i => Draw(drawing, bands[i]));
        else
            foreach (var band in bands)
                Draw(drawing, band);
    }

    public void Dispose() => notes.Dispose();

    private void Cut(SKRectI part, int largest)
    {
        var count = Math.Max(1, (part.Width * part.Height + largest - 1) / largest);
        for (var i = 0; i < count; i++)
            bands.Add(part with { Top = part.Top + part.Height * i / count, Bottom = part.Top + part.Height * (i + 1) / count });
    }

    private void Draw(SKPicture drawing, SKRectI band)
    {
        if (band.IsEmpty)
            return;
        using var surface = SKSurface.Create(info.WithSize(band.Size), pixels + band.Top * rowBytes + band.Left * info.BytesPerPixel, rowBytes);
        surface.Canvas.DrawPicture(drawing, -band.Left, -band.Top);
    }
}
