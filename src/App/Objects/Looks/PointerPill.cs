using SkiaSharp;

namespace Merovane.App;

/// <summary>An ink pill that points at something with its tip, which lies on the object's own place.</summary>
public class PointerPill : Figure
{
    /// <summary>How far the tip stays away from what it points at.</summary>
    public const float Gap = 8;

    private const float TipHeight = 16;

    // So far the tip reaches into the pill: less, and its corners would stick out.
    private const float Overlap = 4;

    private static readonly SKPath Tip = SKPath.ParseSvgPathData("M-13 16L0 0L13 16z");

    // On a narrower one they would stick out of the round ends.
    private Pill pill = new("", TextRoles.Pointer) { MinWidth = 48 };
    private bool pointsDown;

    public PointerPill() => Color = Palette.Ink;

    public string Text { get => pill.Text; set => this.Change(static at => ref at.pill, pill with { Text = value }); }

    /// <summary>Stands above its target instead of below it.</summary>
    public bool PointsDown { get => pointsDown; set => this.Change(static at => ref at.pointsDown, value); }

    public override Box Bounds
    {
        get
        {
            var box = pill.Around(Middle);
            return box with { Y = MathF.Min(box.Y, 0), Height = box.Height + TipHeight - Overlap };
        }
    }

    private Vector2 Middle => (0, (TipHeight - Overlap + pill.Height / 2) * (pointsDown ? -1 : 1));

    public override string Describe() => $"pointer \"{Text}\"";

    protected override void Draw(SKCanvas canvas)
    {
        pill.Draw(canvas, Middle, Color, Palette.Paper);
        canvas.Save();
        canvas.Scale(1, pointsDown ? -1 : 1);
        canvas.DrawPath(Tip, Paints.Fill(Color));
        canvas.DrawPath(Tip, Paints.Stroke(Color, 1, 3));
        canvas.Restore();
    }
}
