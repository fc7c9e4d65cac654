using SkiaSharp;

namespace Merovane.App;

/// <summary>A value as it lies on a stack or waits in a queue. When the box has faded, its text can still be read.</summary>
public sealed class ValueBox : Figure
{
    private const float LargestRadius = 14;
    private const float RadiusShare = 0.3125f;

    private string text = "";
    private TextStyle style = TextRoles.TreeKey;

    public string Text { get => text; set => this.Change(static at => ref at.text, value); }

    public float TextSize { init => style = style with { Size = value }; }

    protected override Box Reach => Bounds.Grown(Shadows.LipReach);

    public override void Draw(SKCanvas canvas, float alpha)
    {
        base.Draw(canvas, alpha);
        if (text != "")
            style.Layout(text).Draw(canvas, 0, 0, Palette.Ink, 1 - (1 - alpha) * (1 - alpha));
    }

    public override string Describe() => $"box \"{text}\" {Color}";

    protected override void Draw(SKCanvas canvas)
    {
        var radius = MathF.Min(LargestRadius, RadiusShare * Size.Y);
        Shadows.Lip.Draw(canvas, Bounds, radius);
        Bounds.Draw(canvas, radius, Paints.Fill(Color));
    }
}
