using System.Numerics;
using SkiaSharp;

namespace Merovane.Engine;

public sealed partial class World
{
    private readonly List<Backdrop> backdrops = [];
    private SKMatrix view;
    private Color background;
    private Box drawnArea;

    internal Color Background => backdrops.Count > 0 ? backdrops[^1].Color : Color.White;

    /// <summary>Draws everything through a matrix that leads from stage units to the canvas.</summary>
    public void Draw(SKCanvas canvas, SKMatrix stageToCanvas) => Redraw(canvas, stageToCanvas, isKept: false);

    /// <summary>The nearest length that is a whole number of pixels, so that what moves by it stays as sharp as it was.</summary>
    internal float ToWholePixels(float length) => view.ScaleX > 0 ? MathF.Round(length * view.ScaleX) / view.ScaleX : length;

    private void DrawPart(SKCanvas canvas, ReadOnlySpan<SeenObject> things, SKRectI pixels)
    {
        view.TryInvert(out var toStage);
        drawnArea = Box.FromSkia(toStage.MapRect(pixels));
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

    private bool IsDrawn(Renderer look) => look.IsSeen && look.Drawn.Room.Meets(drawnArea);

    private void DrawLook(SKCanvas canvas, Renderer look, float alpha, Box clip)
    {
        var before = canvas.Save();
        try
        {
            if (clip != Everywhere)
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
