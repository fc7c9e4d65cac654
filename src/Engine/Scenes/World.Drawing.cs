using SkiaSharp;

namespace Merovane.Engine;

// Knows when a picture is needed. What is seen on it decides its Sight, and its Drawing draws that.
public sealed partial class World
{
    // The first tick whose picture differs from the last one that was drawn.
    private int nextDrawing;

    /// <summary>The picture changed since it was last drawn.</summary>
    public bool NeedsDrawing => TickCount >= nextDrawing;

    /// <summary>Something that is seen never rests. Nobody waits for it: that is no motion.</summary>
    public bool IsRestless => !NeedsDrawing && nextDrawing < int.MaxValue;

    /// <summary>Every look in the order in which it is drawn, with all transparency that is upon it.</summary>
    public List<(Renderer Look, float Alpha)> SeenLooks()
    {
        var looks = new List<(Renderer, float)>();
        foreach (var thing in Sight.LookAround())
            foreach (var look in thing.Object.Looks)
                if (look.IsSeen)
                    looks.Add((look, look.Alpha * thing.Alpha));
        return looks;
    }

    /// <summary>Draws everything through a matrix that leads from stage units to the canvas.</summary>
    public void Draw(SKCanvas canvas, SKMatrix stageToCanvas) => Redraw(canvas, stageToCanvas, isKept: false);

    /// <summary>Draws what has changed since the last time, over that picture.</summary>
    /// <param name="isKept">The canvas still shows the last picture; otherwise everything is drawn.</param>
    /// <returns>The parts of the canvas that were drawn, in pixels; they are good until the next call.</returns>
    public ReadOnlySpan<SKRectI> Redraw(SKCanvas canvas, SKMatrix stageToCanvas, bool isKept)
    {
        // First of all: what changes while it is drawn needs another one.
        nextDrawing = int.MaxValue;
        return Drawing.Redraw(canvas, stageToCanvas, isKept);
    }

    /// <summary>Has everything drawn anew, after a change that no look knows of.</summary>
    public void DrawAnew() => Root.FindAll<Renderer>(includeInactive: true).ForEach(static look => look.Touch());

    /// <summary>Says that the picture will be another one after so many ticks, though nobody touches it until then.</summary>
    internal void DrawAgainIn(int ticks) => nextDrawing = Math.Min(nextDrawing, TickCount + ticks);

    /// <summary>Says that the picture has changed.</summary>
    internal void Touch()
    {
        nextDrawing = TickCount;
        Sight.Touch();
    }
}
