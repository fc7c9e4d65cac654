using System.Runtime.InteropServices;
using SkiaSharp;

namespace Merovane.Engine;

// Three quarters of an animation's cost would go into drawing what has not changed.
public sealed partial class World
{
    private readonly DrawnPicture picture = new();
    private readonly List<SKRectI> redrawn = [];
    private SKMatrix viewBefore;
    private Color backgroundBefore;

    /// <summary>Draws what has changed since the last time, over that picture.</summary>
    /// <param name="isKept">The canvas still shows the last picture; otherwise everything is drawn.</param>
    /// <returns>The parts of the canvas that were drawn, in pixels; they are good until the next call.</returns>
    public ReadOnlySpan<SKRectI> Redraw(SKCanvas canvas, SKMatrix stageToCanvas, bool isKept)
    {
        // What depends on the time is never as it was.
        foreach (var look in restless)
            look.Touch();
        view = stageToCanvas;
        CollectLooks();
        SortCanvases();
        var whole = canvas.DeviceClipBounds;
        if (isDrawnAnew)
            picture.Forget();
        isKept &= !isDrawnAnew && viewBefore == view && backgroundBefore == Background;
        (isDrawnAnew, viewBefore, backgroundBefore) = (false, view, Background);
        var changes = FindChanges();
        redrawn.Clear();
        BeginDrawing();
        if (!isKept)
            Redraw(canvas, whole);
        else
            foreach (var change in changes)
                Redraw(canvas, SKRectI.Intersect(whole, SKRectI.Ceiling(view.MapRect(change.Grown(1).ToSkia()), outwards: true)));
        return CollectionsMarshal.AsSpan(redrawn);
    }

    private void Redraw(SKCanvas canvas, SKRectI pixels)
    {
        if (pixels.IsEmpty)
            return;
        view.TryInvert(out var toStage);
        canvas.Save();
        canvas.ClipRect(pixels);
        DrawLooks(canvas, Box.FromSkia(toStage.MapRect(pixels)));
        canvas.Restore();
        redrawn.Add(pixels);
    }

    private ReadOnlySpan<Box> FindChanges()
    {
        var everywhere = new Box(0, 0, Stage.Width, Stage.Height).Grown(Stage.Surroundings);
        picture.Begin();
        foreach (var (_, _, look, alpha) in looks)
            See(look, alpha, everywhere);
        foreach (var layer in canvases)
            SeeBelow(layer.Object, 1, everywhere);
        return picture.End();
    }

    private void SeeBelow(SceneObject at, float alpha, Box clip)
    {
        alpha = GroupAlpha(at, alpha);
        if (!at.IsActiveInHierarchy || alpha <= 0)
            return;
        if (at.Mask is { } mask)
            clip = mask.Box.Transformed(at.StageMatrix).Within(clip);
        foreach (var look in at.Looks)
            See(look, look.Alpha * alpha, clip);
        foreach (var child in at.Below)
            if (!child.IsCanvas)
                SeeBelow(child, alpha, clip);
    }

    private void See(Renderer look, float alpha, Box clip)
    {
        if (alpha <= 0 || look.HasFailed)
            return;
        try
        {
            picture.See(look, alpha, clip);
        }
        catch (Exception failure)
        {
            Fail(look, failure);
        }
    }
}
