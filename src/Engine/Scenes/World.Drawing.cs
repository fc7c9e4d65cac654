using System.Numerics;
using SkiaSharp;

namespace Merovane.Engine;

public sealed partial class World
{
    private readonly List<Canvas> canvases = [];
    private readonly List<Backdrop> backdrops = [];
    private readonly List<(float Depth, int Order, Renderer Look, float Alpha)> looks = [];
    private readonly List<Renderer> restless = [];
    private SKMatrix view;
    private Box? drawnArea;
    private Renderer? drawing;
    private bool isDrawnAnew;
    private int nextDrawing = int.MaxValue;

    /// <summary>The picture changed since it was last drawn.</summary>
    public bool NeedsDrawing { get; private set; } = true;

    /// <summary>Something that is seen never rests. Nobody waits for it: that is no motion.</summary>
    public bool IsRestless => nextDrawing < int.MaxValue && !NeedsDrawing;

    public Color Background => backdrops.Count > 0 ? backdrops[^1].Color : Color.White;

    /// <summary>Has everything drawn anew, after a change that no look knows of.</summary>
    public void DrawAnew()
    {
        isDrawnAnew = true;
        Touch();
    }

    /// <summary>Asked for by a look while it is drawn, if it depends on the time and will be another one after so many ticks: a cursor, a pulse.</summary>
    public void DrawAgainIn(int ticks)
    {
        nextDrawing = Math.Min(nextDrawing, TickCount + ticks);
        restless.Add(drawing!);
    }

    /// <summary>Draws everything through a matrix that leads from stage units to the canvas.</summary>
    public void Draw(SKCanvas canvas, SKMatrix stageToCanvas)
    {
        view = stageToCanvas;
        CollectLooks();
        SortCanvases();
        BeginDrawing();
        DrawLooks(canvas, null);
    }

    internal void Touch() => NeedsDrawing = true;

    /// <summary>The nearest length that is a whole number of pixels, so that what moves by it stays as sharp as it was.</summary>
    internal float ToWholePixels(float length) => view.ScaleX > 0 ? MathF.Round(length * view.ScaleX) / view.ScaleX : length;

    private void BeginDrawing()
    {
        (NeedsDrawing, nextDrawing) = (false, int.MaxValue);
        restless.Clear();
    }

    /// <param name="area">Only what meets it is drawn; without one all is.</param>
    private void DrawLooks(SKCanvas canvas, Box? area)
    {
        drawnArea = area;
        canvas.Clear(Background.ToSkia());
        foreach (var (_, _, look, alpha) in looks)
            Draw(canvas, look, alpha);
        foreach (var layer in canvases)
            DrawBelow(canvas, layer.Object, 1);
        canvas.ResetMatrix();
    }

    /// <summary>Every look in the order in which it is drawn, with all transparency that is upon it.</summary>
    public IEnumerable<(Renderer Look, float Alpha)> SeenLooks()
    {
        CollectLooks();
        SortCanvases();
        return looks.Select(look => (look.Look, look.Alpha))
            .Concat(canvases.SelectMany(layer => SeenBelow(layer.Object, 1)))
            .Where(look => look.Item2 > 0);
    }

    private static IEnumerable<(Renderer, float)> SeenBelow(SceneObject at, float alpha)
    {
        alpha = GroupAlpha(at, alpha);
        if (!at.IsActiveInHierarchy)
            return [];
        return at.Components.OfType<Renderer>().Select(look => (look, look.Alpha * alpha))
            .Concat(at.Children.Where(static child => !child.IsCanvas).SelectMany(child => SeenBelow(child, alpha)));
    }

    private void CollectLooks()
    {
        looks.Clear();
        Collect(Root, 1);
        looks.Sort(static (a, b) => a.Depth != b.Depth ? b.Depth.CompareTo(a.Depth) : a.Order.CompareTo(b.Order));
    }

    private void Collect(SceneObject at, float alpha)
    {
        if (!at.IsActiveInHierarchy || at.IsInterface)
            return;
        alpha = GroupAlpha(at, alpha);
        foreach (var look in at.Looks)
            looks.Add((look.DrawnDepth, looks.Count, look, alpha * look.Alpha));
        foreach (var child in at.Below)
            Collect(child, alpha);
    }

    private void Draw(SKCanvas canvas, Renderer look, float alpha)
    {
        if (alpha <= 0 || look.HasFailed || (drawnArea is { } area && !look.Room.Meets(area)))
            return;
        var layers = canvas.SaveCount;
        drawing = look;
        try
        {
            SetMatrix(canvas, look.StageMatrix);
            look.Draw(canvas, alpha);
        }
        catch (Exception failure)
        {
            canvas.RestoreToCount(layers);
            Fail(look, failure);
        }
    }

    private void Fail(Renderer look, Exception failure)
    {
        look.HasFailed = true;
        Report(failure);
    }

    private void DrawBelow(SKCanvas canvas, SceneObject at, float alpha)
    {
        if (!at.IsActiveInHierarchy)
            return;
        var restore = canvas.SaveCount;
        if (at.Group is { Alpha: < 1 } group)
        {
            if (group.Alpha <= 0)
                return;
            alpha *= group.Alpha;
            BeginFaded(canvas, at, ref alpha);
        }
        if (at.Mask is { } mask)
            Clip(canvas, at, mask);
        foreach (var look in at.Looks)
            Draw(canvas, look, look.Alpha * alpha);
        foreach (var child in at.Below)
            if (!child.IsCanvas)
                DrawBelow(canvas, child, alpha);
        canvas.RestoreToCount(restore);
    }

    /// <summary>Several looks fade as one picture, no larger than they need; one look fades by itself.</summary>
    private void BeginFaded(SKCanvas canvas, SceneObject group, ref float alpha)
    {
        var (looks, room) = (0, new SKRect(float.MaxValue, float.MaxValue, float.MinValue, float.MinValue));
        Measure(group, ref looks, ref room);
        if (looks < 2)
            return;
        canvas.SetMatrix(view);
        canvas.SaveLayer(room, Paints.Layer(alpha));
        alpha = 1;
    }

    private void Measure(SceneObject at, ref int looks, ref SKRect room)
    {
        if (!at.IsActiveInHierarchy || at.Group is { Alpha: <= 0 })
            return;
        if (at.Mask is { } mask)
        {
            looks += 2;
            room.Union(mask.Box.Transformed(at.StageMatrix).ToSkia());
            return;
        }
        foreach (var look in at.Looks)
            if (look is { Alpha: > 0, HasFailed: false })
                try
                {
                    room.Union(look.Reach.Transformed(look.StageMatrix).ToSkia());
                    looks++;
                }
                catch (Exception failure)
                {
                    Fail(look, failure);
                }
        foreach (var child in at.Below)
            if (!child.IsCanvas)
                Measure(child, ref looks, ref room);
    }

    private void Clip(SKCanvas canvas, SceneObject at, Mask mask)
    {
        canvas.Save();
        SetMatrix(canvas, at.StageMatrix);
        if (mask.Radius > 0)
            canvas.ClipRoundRect(new SKRoundRect(mask.Box.ToSkia(), mask.Radius), antialias: true);
        else
            canvas.ClipRect(mask.Box.ToSkia());
    }

    private void SetMatrix(SKCanvas canvas, Matrix3x2 m) =>
        canvas.SetMatrix(view.PreConcat(new SKMatrix(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1)));

    private void SortCanvases()
    {
        // Few and nearly always in order: an insertion sort keeps equal orders as they came.
        for (var i = 1; i < canvases.Count; i++)
            for (var j = i; j > 0 && canvases[j - 1].Order > canvases[j].Order; j--)
                (canvases[j - 1], canvases[j]) = (canvases[j], canvases[j - 1]);
    }

    private static float GroupAlpha(SceneObject at, float alpha) =>
        at.Group is { } group ? group.Alpha * alpha : alpha;
}
