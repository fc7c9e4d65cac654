using System.Runtime.InteropServices;
using SkiaSharp;

namespace Merovane.Engine;

// Finds out what has to be drawn: three quarters of an animation's cost would go into what has not changed.
public sealed partial class World
{
    private readonly DrawnPicture picture = new();
    private readonly List<SKRectI> redrawn = [];

    // The first tick whose picture differs from the last one that was drawn.
    private int nextDrawing;

    /// <summary>The picture changed since it was last drawn.</summary>
    public bool NeedsDrawing => TickCount >= nextDrawing;

    /// <summary>Something that is seen never rests. Nobody waits for it: that is no motion.</summary>
    public bool IsRestless => !NeedsDrawing && nextDrawing < int.MaxValue;

    /// <summary>Has everything drawn anew, after a change that no look knows of.</summary>
    public void DrawAnew() => Root.FindAll<Renderer>(includeInactive: true).ForEach(static look => look.Touch());

    /// <summary>Draws what has changed since the last time, over that picture.</summary>
    /// <param name="isKept">The canvas still shows the last picture; otherwise everything is drawn.</param>
    /// <returns>The parts of the canvas that were drawn, in pixels; they are good until the next call.</returns>
    public ReadOnlySpan<SKRectI> Redraw(SKCanvas canvas, SKMatrix stageToCanvas, bool isKept)
    {
        nextDrawing = int.MaxValue;
        isKept &= view == stageToCanvas && background == Background;
        (view, background) = (stageToCanvas, Background);

        var things = LookAround();
        var changes = picture.FindChanges(things);
        var whole = canvas.DeviceClipBounds;
        redrawn.Clear();
        if (isKept)
            foreach (var change in changes)
                redrawn.Add(SKRectI.Intersect(whole, SKRectI.Ceiling(view.MapRect(change.Grown(1).ToSkia()), outwards: true)));
        else
            redrawn.Add(whole);
        redrawn.RemoveAll(static part => part.IsEmpty);

        foreach (var part in redrawn)
            DrawPart(canvas, things, part);
        return CollectionsMarshal.AsSpan(redrawn);
    }

    /// <summary>Says that the picture will be another one after so many ticks, though nobody touches it until then.</summary>
    internal void DrawAgainIn(int ticks) => nextDrawing = Math.Min(nextDrawing, TickCount + ticks);

    internal void Touch() => (nextDrawing, hasChanged) = (TickCount, true);
}
