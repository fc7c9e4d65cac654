using SkiaSharp;

namespace Merovane.App.Topics.ArrayExercises;

/// <summary>
/// Marks one end of a range from below; its tip lies on its object. The left one hangs to the left of its tip and the right one
/// lower to the right, so they can be read side by side and when they have passed each other.
/// </summary>
public sealed class BoundMarker : Figure
{
    private const float MaxWidth = 96;
    private const float TipHeight = 16;
    private const float RightTop = 62;
    private const float StemWidth = 5;

    private static readonly SKPath Tip = SKPath.ParseSvgPathData("M0 0v16h15z");

    private readonly bool isRight;
    private readonly Pill pill;

    public BoundMarker(bool isRight)
    {
        this.isRight = isRight;
        Name = isRight ? "Right" : "Left";
        Color = Palette.Ink;
        Alpha = 0;
    }

    public required string Text { get => pill.Text; init => pill = new Pill(value, TextRoles.Pointer).Within(MaxWidth); }

    public override Box Bounds => new(isRight ? 0 : -pill.Width, 0, pill.Width, Top + pill.Height);

    private float Top => isRight ? RightTop : TipHeight;

    public override string Describe() => $"marker \"{Text}\"";

    protected override void Draw(SKCanvas canvas)
    {
        var (paint, half) = (Paints.Fill(Color), pill.Height / 2);
        // The corner under the tip is square, and the stem goes on in its edge.
        canvas.DrawRect(isRight ? 0 : -half, Top, half, half, paint);
        canvas.DrawRect(isRight ? 0 : -StemWidth, TipHeight - 1, StemWidth, Top - TipHeight + 2, paint);
        canvas.Save();
        canvas.Scale(isRight ? 1 : -1, 1);
        canvas.DrawPath(Tip, paint);
        canvas.Restore();
        pill.Draw(canvas, (Bounds.Middle.X, Top + pill.Height / 2), Color, Palette.Paper);
    }
}
