using SkiaSharp;

namespace Merovane.Engine;

/// <summary>
/// Draws into plain pixels. What is drawn is only noted at first, and then done piece by piece.
/// Several processors share a large change.
/// </summary>
public sealed class PixelDrawing(SKImageInfo info, nint pixels, int rowBytes) : IDisposable
{
    // So many stay at hand in a processor while one look after the other is drawn over them.
    private const int PixelsAtHand = 250_000;

    // Less is not worth waking others for.
    private const int WorthSharing = 600_000;

    private static readonly Lazy<Crew> Crew = new(static () => new Crew(Math.Min(4, Environment.ProcessorCount)));

    private readonly SKPictureRecorder notes = new();
    private readonly List<SKRectI> pieces = [];

    /// <summary>The canvas for the next drawing, which lies over the one before.</summary>
    public SKCanvas Begin() => notes.BeginRecording(info.Rect);

    /// <param name="parts">Where something was drawn. They may overlap.</param>
    public void Finish(ReadOnlySpan<SKRectI> parts)
    {
        using var drawing = notes.EndRecording();
        var area = 0;
        foreach (var part in parts)
            area += part.Width * part.Height;
        if (area >= WorthSharing)
        {
            Cut(parts);
            Crew.Value.Share(pieces.Count, i => Draw(drawing, pieces[i]));
        }
        else if (area > 0)
            Draw(drawing, info.Rect);
    }

    public void Dispose() => notes.Dispose();

    /// <summary>No two pieces share a pixel, or what is see-through would be blended twice there.</summary>
    private void Cut(ReadOnlySpan<SKRectI> parts)
    {
        // Two side by side: a row of many small things takes longer than all else.
        var (width, height) = ((info.Width + 1) / 2, Math.Max(1, 2 * PixelsAtHand / info.Width));
        pieces.Clear();
        for (var top = 0; top < info.Height; top += height)
            for (var left = 0; left < info.Width; left += width)
            {
                var piece = new SKRectI(left, top, Math.Min(left + width, info.Width), Math.Min(top + height, info.Height));
                foreach (var part in parts)
                    if (piece.IntersectsWith(part))
                    {
                        pieces.Add(piece);
                        break;
                    }
            }
    }

    private void Draw(SKPicture drawing, SKRectI piece)
    {
        using var surface = SKSurface.Create(info.WithSize(piece.Size), pixels + piece.Top * rowBytes + piece.Left * info.BytesPerPixel, rowBytes);
        surface.Canvas.DrawPicture(drawing, -piece.Left, -piece.Top);
    }
}
