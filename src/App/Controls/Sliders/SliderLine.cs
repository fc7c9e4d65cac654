using SkiaSharp;

namespace Merovane.App;

/// <summary>The line of a slider: filled up to the value, with a dot at every step if there are steps to show.</summary>
public sealed class SliderLine : Renderer
{
    private const float Thickness = 8;
    private const float DotRadius = 3;

    private float share;
    private int steps;

    public SliderLine() => Color = Palette.Blue;

    /// <summary>How much of the line is filled.</summary>
    public float Share { get => share; set => this.Change(static at => ref at.share, value); }

    /// <summary>Into how many steps dots divide the line.</summary>
    public int Steps { get => steps; set => this.Change(static at => ref at.steps, value); }

    public override void Draw(SKCanvas canvas, float alpha)
    {
        // With dots the line reaches around the first and the last one.
        var end = steps > 0 ? Thickness / 2 : 0;
        var line = new Box(-end, (Size.Y - Thickness) / 2, Size.X + 2 * end, Thickness);
        Draw(canvas, line, Palette.Rule, alpha);
        Draw(canvas, line with { Width = end + Size.X * share }, Color, alpha);
        for (var i = 0; steps > 0 && i <= steps; i++)
        {
            var isFilled = i <= share * steps;
            canvas.DrawCircle(Size.X * i / steps, line.Middle.Y, DotRadius, Paints.Fill(isFilled ? Palette.Paper : Palette.Pencil, alpha));
        }
    }

    public override string Describe() => $"{Color} {share:F2}";

    private static void Draw(SKCanvas canvas, Box box, Color color, float alpha) =>
        box.Draw(canvas, Thickness / 2, Paints.Fill(color, alpha));
}
