using SkiaSharp;

namespace Merovane.Engine;

/// <summary>A way of drawing into the window.</summary>
internal interface IPainter : IDisposable
{
    /// <summary>The canvas for the next picture, so many pixels large; null when the way is lost.</summary>
    SKCanvas? Begin(int width, int height);

    /// <summary>Whether the canvas that was given last still shows the picture from before.</summary>
    bool KeepsPicture { get; }

    /// <summary>Brings these parts of the picture to the screen; false when the way is lost.</summary>
    bool Show(ReadOnlySpan<SKRectI> parts);
}
