using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Merovane.Engine;

/// <summary>Draws what is seen, over the last picture only what has changed: three quarters of an animation's cost would go into the rest.</summary>
internal sealed class StageDrawing(Sight sight)
{
    private readonly DrawnPicture picture = new();
    private readonly List<SKRectI> parts = [];

    // As the last picture had them.
    private SKMatrix view;
    private Color background;

    // The part of the stage that is being drawn.
    private Box area;

    /// <summary>The nearest length that is a whole number of pixels, so that what moves by it stays as sharp as it was.</summary>
    public float ToWholePixels(float length) => view.ScaleX > 0 ? MathF.Round(length * view.ScaleX) / view.ScaleX : length;

    /// <summary>Does what <see cref="World.Redraw"/> says.</summary>
    public ReadOnlySpan<SKRectI> Redraw(SKCanvas canvas, SKMatrix stageToCanvas, bool isKept)
    {
        isKept &= view == stageToCanvas && background == sight.Background;
        (view, background) = (stageToCanvas, sight.Background);

        var things = sight.LookAround();
        var changes = picture.FindChanges(things);
        var whole = canvas.DeviceClipBounds;
        parts.Clear();
        if (isKept)
            foreach (var change in changes)
                parts.Add(SKRectI.Intersect(whole, SKRectI.Ceiling(view.MapRect(change.Grown(1).ToSkia()), outwards: true)));
        else
            parts.Add(whole);
        parts.RemoveAll(static part => part.IsEmpty);

        foreach (var part in parts)
            DrawPart(canvas, things, part);
        return CollectionsMarshal.AsSpan(parts);
    }

    private void DrawPart(SKCanvas canvas, ReadOnlySpan<SeenObject> things, SKRectI pixels)
    {
        view.TryInvert(out var toStage);
        area = Box.FromSkia(toStage.MapRect(pixels));
        canvas.Save();
        canvas.ClipRect(pixels);
        canvas.Clear(background.ToSkia());
        canvas.SetMatrix(view);
        DrawThings(canvas, things, layer: 1);
        canvas.Restore();
    }

    /// <param name="layer">How much will be seen of the picture into which they are drawn.</param>
    private void DrawThings(SKCanvas canvas, ReadOnlySpan<SeenObject> things, float layer)
    {
        for (var i = 0; i < things.Length; i++)
        {
            var thing = things[i];
            var group = things.Slice(i, 1 + thing.Below);
            if (thing.Alpha < layer && FindRoomToFade(group) is { } room)
            {
                canvas.SaveLayer(room.ToSkia(), Paints.Layer(thing.Alpha / layer));
                DrawThings(canvas, group, thing.Alpha);
                canvas.Restore();
                i += thing.Below;
            }
            else
                foreach (var look in thing.Object.Looks)
                    if (IsDrawn(look))
                        DrawLook(canvas, look, look.Alpha * (thing.Alpha / layer), thing.Clip);
        }
    }

    /// <summary>Several looks fade as one picture, no larger than they need. A single one fades by itself and needs none.</summary>
    private Box? FindRoomToFade(ReadOnlySpan<SeenObject> group)
    {
        var (count, room) = (0, default(Box));
        foreach (var thing in group)
            foreach (var look in thing.Object.Looks)
                if (IsDrawn(look))
                    room = count++ == 0 ? look.Drawn.Room : room.Around(look.Drawn.Room);
        return count > 1 ? room : null;
    }

    private bool IsDrawn(Renderer look) => look.IsSeen && look.Drawn.Room.Meets(area);

    private void DrawLook(SKCanvas canvas, Renderer look, float alpha, Box clip)
    {
        var before = canvas.Save();
        try
        {
            if (clip != Sight.Everywhere)
                canvas.ClipRect(clip.ToSkia());
            canvas.SetMatrix(view.PreConcat(ToSkia(look.Object.StageMatrix)));
            look.Draw(canvas, alpha);
        }
        catch (Exception failure)
        {
            look.Fail(failure);
        }
        finally
        {
            canvas.RestoreToCount(before);
        }
    }

    private static SKMatrix ToSkia(Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);
}
