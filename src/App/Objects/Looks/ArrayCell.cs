using SkiaSharp;

namespace Merovane.App;

/// <summary>
/// One box of an array: a field for the value and, below it, a strip with the index. The field takes the look's colour;
/// where that means "considered" or "sorted" the strip says so too, so that nobody has to tell colours apart.
/// </summary>
public sealed class ArrayCell : Figure
{
    private const float Radius = 14;
    private const float StripHeight = 30;
    private const float CheckShift = 10;

    private string index = "";

    public string Index { get => index; set => Change(ref index, value); }

    /// <summary>Boxes whose index stands beside them, or that have none, are only a field.</summary>
    public bool HasStrip { get; init; } = true;

    public override Box Bounds => Object.LocalBox with { Height = Size.Y + (HasStrip ? StripHeight : 0) };

    /// <summary>A transparent colour lets the whole cell recede, not only its field.</summary>
    public override void Draw(SKCanvas canvas, float alpha) => base.Draw(canvas, alpha * Color.A);

    public override string Describe() => $"cell {index} {Color}";

    protected override void OnCreate()
    {
        if (Size == Vector2.Zero)
            Size = (108, 100);
    }

    protected override void Draw(SKCanvas canvas)
    {
        Shadows.Lip.Draw(canvas, Bounds, Radius);
        if (HasStrip)
            DrawStrip(canvas, Bounds, Object.LocalBox.Bottom);
        DrawPart(canvas, Bounds.Y, Object.LocalBox.Bottom, Color with { A = 1 });
    }

    private void DrawStrip(SKCanvas canvas, Box box, float top)
    {
        var (considered, sorted) = (Nearness(Palette.Look), Nearness(Palette.Done));
        // It reaches under the field, or a seam would show between them.
        DrawPart(canvas, top - 1, box.Bottom, Blend(Palette.Shelf, Palette.Ink, Palette.DoneStrip));

        var middle = top + StripHeight / 2;
        World.Current.Service<FontLibrary>().Layout(index, TextRoles.SmallLabel)
            .Draw(canvas, box.Middle.X - CheckShift * sorted, middle, Blend(Palette.Index, Palette.Paper, Palette.Ink));
        if (sorted > 0)
            Marks.DrawCheck(canvas, (box.Middle.X + CheckShift + 2, middle), 20, Palette.Ink.Faded(sorted), 8);

        Color Blend(Color normal, Color whenConsidered, Color whenSorted) =>
            Color.Lerp(Color.Lerp(normal, whenConsidered, considered), whenSorted, sorted);
    }

    private void DrawPart(SKCanvas canvas, float top, float bottom, Color color)
    {
        var box = Bounds;
        canvas.Save();
        canvas.ClipRect(new SKRect(box.X, top, box.Right, bottom), antialias: true);
        canvas.DrawRoundRect(box.ToSkia(), Radius, Radius, Paints.Fill(color));
        canvas.Restore();
    }

    /// <summary>1 for the very colour, less on the last stretch of a tint towards it, 0 for all others.</summary>
    private float Nearness(Color meaning)
    {
        var (r, g, b) = (Color.R - meaning.R, Color.G - meaning.G, Color.B - meaning.B);
        return MathF.Max(0, 1 - 10 * MathF.Sqrt(r * r + g * g + b * b));
    }
}
