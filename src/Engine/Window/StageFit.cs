using SkiaSharp;

namespace Merovane.Engine;

/// <summary>The stage, scaled to fit a window of any size and centred in it.</summary>
internal readonly record struct StageFit
{
    public StageFit(int windowWidth, int windowHeight)
    {
        // A window can be squeezed to nothing; the scale must stay something to divide by.
        Scale = Math.Max(Math.Min(windowWidth / Stage.Width, windowHeight / Stage.Height), 1 / Stage.Width);
        // On a whole pixel, or letters and edges are blurred in every second window.
        Offset = (MathF.Round((windowWidth - Stage.Width * Scale) / 2), MathF.Round((windowHeight - Stage.Height * Scale) / 2));
    }

    /// <summary>Window pixels for each stage unit.</summary>
    public float Scale { get; }

    /// <summary>The window pixel of the stage's top left corner.</summary>
    public Vector2 Offset { get; }

    public SKMatrix Matrix => SKMatrix.CreateScaleTranslation(Scale, Scale, Offset.X, Offset.Y);

    public Vector2 ToStage(Vector2 pixel) => (pixel - Offset) * (1 / Scale);
}
