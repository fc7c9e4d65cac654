using SkiaSharp;

namespace Merovane.Engine;

/// <summary>A rounded box or a disc: fill, outline and what lies under it.</summary>
public class Shape : Figure
{
    private float radius;
    private Color outline = Color.Transparent;
    private float outlineWidth;
    private Shadow? shadow;
    private float growth;

    /// <summary>The corner radius; half the height and more makes a pill or a disc.</summary>
    public float Radius { get => radius; set => this.Change(static at => ref at.radius, value); }

    public Color Outline { get => outline; set => this.Change(static at => ref at.outline, value); }

    /// <summary>The width of the outline, which lies inside the box.</summary>
    public float OutlineWidth { get => outlineWidth; set => this.Change(static at => ref at.outlineWidth, value); }

    public Shadow? Shadow { get => shadow; set => this.Change(static at => ref at.shadow, value); }

    /// <summary>How far the shape reaches beyond its object's box on every side.</summary>
    public float Growth { get => growth; set => this.Change(static at => ref at.growth, value); }

    public override Box Bounds => Object.LocalBox.Grown(growth);

    protected internal override Box Reach => Bounds.Grown(1 + (shadow?.Reach ?? 0));

    private float Corner => MathF.Min(radius, MathF.Min(Bounds.Width, Bounds.Height) / 2);

    public override void Draw(SKCanvas canvas, float alpha)
    {
        if (outlineWidth > 0 || shadow is not null && Color.A < 1)
        {
            base.Draw(canvas, alpha);
            return;
        }
        // Parts that lie beside each other need no picture of their own to fade, which takes its time for a large sheet.
        shadow?.Draw(canvas, Bounds, Corner, alpha: alpha);
        Bounds.Draw(canvas, Corner, Paints.Fill(Color, alpha));
    }

    protected override void Draw(SKCanvas canvas)
    {
        var (box, corner) = (Bounds, Corner);
        shadow?.Draw(canvas, box, corner, isCovered: Color.A >= 1);
        if (Color.A > 0)
            box.Draw(canvas, corner, Paints.Fill(Color));
        if (outlineWidth > 0 && outline.A > 0)
            box.Grown(-outlineWidth / 2).Draw(canvas, corner - outlineWidth / 2, Paints.Stroke(outline, 1, outlineWidth));
    }

    public override string Describe() => $"{Color} outline {outline} {outlineWidth}";
}
