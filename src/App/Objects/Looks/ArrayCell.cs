using SkiaSharp;

namespace Merovane.App;

/// <summary>
/// One box of an array: a field for the value and, along it, a strip with the index. The field takes the look's colour;
/// where that means "considered" or "sorted" the strip says so too, so that nobody has to tell colours apart.
/// </summary>
public sealed class ArrayCell : Figure
{
    private const float Radius = 14;
    private const float StripWidth = 30;
    private const float CheckShift = 10;

    private string index = "";
    private float fieldAlpha = 1;
    private float stripAlpha = 1;

    public string Index { get => index; set => this.Change(static at => ref at.index, value); }

    public CellStrip Strip { get; init; }

    public override Box Bounds => Strip switch
    {
        CellStrip.Below => Field with { Height = Field.Height + StripWidth },
        CellStrip.Left => Field with { X = Field.X - StripWidth, Width = Field.Width + StripWidth },
        _ => Field,
    };

    protected override Box Reach => Bounds.Grown(Shadows.LipReach);

    private Box Field => Object.LocalBox;

    /// <summary>A transparent colour lets the whole cell recede, not only its field.</summary>
    public override void Draw(SKCanvas canvas, float alpha) => base.Draw(canvas, alpha * Color.A);

    public override string Describe() => $"cell {index} {Color} {fieldAlpha:F2} {stripAlpha:F2}";

    /// <summary>Lets the field recede alone; the strip with its index stays.</summary>
    public Animation FadeField(float alpha, float seconds) => this.Go(static at => ref at.fieldAlpha, alpha, seconds);

    public Animation FadeStrip(float alpha, float seconds) => this.Go(static at => ref at.stripAlpha, alpha, seconds);

    protected override void OnCreate()
    {
        if (Size == Vector2.Zero)
            Size = (108, 100);
    }

    protected override void Draw(SKCanvas canvas)
    {
        // Through a faded strip more of it would be seen than its rim.
        if (stripAlpha >= 1)
            Shadows.Lip.Draw(canvas, Bounds, Radius);
        if (Strip != CellStrip.None)
            DrawStrip(canvas, Strip == CellStrip.Left ? Bounds with { Width = StripWidth } : Bounds with { Y = Field.Bottom, Height = StripWidth });
        DrawPart(canvas, Field, Color with { A = fieldAlpha });
    }

    private void DrawStrip(SKCanvas canvas, Box box)
    {
        var (considered, sorted) = (Nearness(Palette.Look), Nearness(Palette.Done));
        // It reaches under the field, or a seam would show between them.
        DrawPart(canvas, fieldAlpha < 1 ? box : box.Grown(1), Blend(Palette.Shelf, Palette.Ink, Palette.DoneStrip).Faded(stripAlpha));

        var middle = box.Middle;
        TextRoles.SmallLabel.Layout(index).Draw(canvas, middle.X - CheckShift * sorted, middle.Y, Blend(Palette.Index, Palette.Paper, Palette.Ink), stripAlpha);
        if (sorted > 0)
            Marks.DrawCheck(canvas, middle + (CheckShift + 2, 0), 20, Palette.Ink.Faded(sorted), 8);

        Color Blend(Color normal, Color whenConsidered, Color whenSorted) =>
            Color.Lerp(Color.Lerp(normal, whenConsidered, considered), whenSorted, sorted);
    }

    private void DrawPart(SKCanvas canvas, Box part, Color color) => RoundBox.DrawField(canvas, part, Bounds, Radius, Paints.Fill(color), isSoft: true);

    /// <summary>1 for the very colour, less on the last stretch of a tint towards it, 0 for all others.</summary>
    private float Nearness(Color meaning)
    {
        var (r, g, b) = (Color.R - meaning.R, Color.G - meaning.G, Color.B - meaning.B);
        return MathF.Max(0, 1 - 12 * MathF.Sqrt(r * r + g * g + b * b));
    }
}
