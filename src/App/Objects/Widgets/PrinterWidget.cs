using SkiaSharp;

namespace Merovane.App;

/// <summary>A line that has just been printed, with a blinking cursor behind its end.</summary>
public sealed class PrinterWidget : Figure
{
    private const int BlinkTicks = 45;
    private const float Radius = 18;
    private const float Padding = 24;
    private const float CursorGap = 8;

    private static readonly TextStyle Letters = TextRoles.CodePageCode with { VerticalAlign = VerticalAlign.CapHeight };

    private string text = "";
    private int changedAt;

    public PrinterWidget() => Size = (560, 80);

    public string Text { get => text; set => this.Change(static at => ref at.text, value); }

    public override string Describe() => $"printer \"{text}\"";

    /// <summary>The cursor shows at once with each new line.</summary>
    protected override void OnChanged()
    {
        changedAt = World.Current.TickCount;
        base.OnChanged();
    }

    protected override void Draw(SKCanvas canvas)
    {
        Shadows.Lip.Draw(canvas, Bounds, Radius);
        Bounds.Draw(canvas, Radius, Paints.Fill(Palette.Paper));
        var (start, y) = (Bounds.X + Padding, Bounds.Middle.Y);
        var line = Letters.Layout(text);
        line.Draw(canvas, start, y, Palette.Ink);

        var age = World.Current.TickCount - changedAt;
        if (age / BlinkTicks % 2 == 0)
            canvas.DrawRect(start + line.Width + CursorGap, y - 16, 14, 32, Paints.Fill(Palette.Ink));
        DrawAgainIn(BlinkTicks - age % BlinkTicks);
    }
}
