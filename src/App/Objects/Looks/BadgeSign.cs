using SkiaSharp;

namespace Merovane.App;

/// <summary>A badge that stands by itself, with its middle on the object, and a word beside it if that explains it.</summary>
public sealed class BadgeSign(Badge badge) : Figure
{
    private const float TextLeft = 25;

    public string Text { get; init; } = "";

    public override Box Bounds => new(-17, -17, Text == "" ? 34 : 17 + TextLeft + Layout.Width, 34);

    private TextLayout Layout => TextRoles.Legend.Layout(Text);

    public override string Describe() => $"{badge} \"{Text}\"";

    protected override void Draw(SKCanvas canvas)
    {
        badge.Draw(canvas, default);
        if (Text != "")
            Layout.Draw(canvas, TextLeft, 0, Palette.Ink);
    }
}
