using SkiaSharp;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.ArrayLesson;

/// <summary>A number with its name, from its object to the right. A new number fades in where the old one was.</summary>
public sealed class CountPill(string captionKey, string number) : Figure
{
    private const float Height = 44;
    private const float Padding = 18;
    private const float Gap = 12;

    private readonly string caption = TextLookup.Get(captionKey);
    private string number = number;
    private float ink = 1;

    /// <summary>The pill that stands before this one in a row.</summary>
    public CountPill? Before { get; init; }

    public override Box Bounds => new(Before is null ? 0 : Before.Bounds.Right + Gap, -Height / 2, Caption.Width + NumberRoom + 2 * Padding, Height);

    private TextLayout Caption => TextRoles.Pointer.Layout(caption);

    // Wide enough for two digits, so that the next pill stays where it is.
    private static float NumberRoom => Gap + TextRoles.PrimaryButton.Layout("10").Width;

    public Animation ChangeTo(string newNumber) => InTurn(
        this.Go(static at => ref at.ink, 0f, 0.25f),
        AtOnce(() => this.Change(static at => ref at.number, newNumber)),
        this.Go(static at => ref at.ink, 1f, 0.25f));

    public override string Describe() => $"{caption} {number}";

    protected override void Draw(SKCanvas canvas)
    {
        var box = Bounds;
        box.Draw(canvas, Height / 2, Paints.Fill(Palette.Paper));
        Caption.Draw(canvas, box.X + Padding + Caption.Width / 2, 0, Palette.Label);
        TextRoles.PrimaryButton.Layout(number).Draw(canvas, box.Right - Padding - (NumberRoom - Gap) / 2, 0, Palette.Ink, ink);
    }
}
