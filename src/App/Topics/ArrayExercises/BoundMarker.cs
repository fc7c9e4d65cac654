using SkiaSharp;

namespace Merovane.App.Topics.ArrayExercises;

/// <summary>
/// Marks one end of a range from below; its tip lies on its object. The left one hangs to the left of its tip and the right one
/// lower to the right, so they can be read side by side and when they have passed each other.
/// </summary>
public sealed class BoundMarker : Figure
{
    private const float Height = 38;
    private const float Padding = 16;
    private const float TipHeight = 16;
    private const float RightTop = 62;
    private const float StemWidth = 5;

    private static readonly SKPath Tip = SKPath.ParseSvgPathData("M0 0v16h15z");

    private readonly bool isRight;

    public BoundMarker(bool isRight)
    {
        this.isRight = isRight;
        Name = isRight ? "Right" : "Left";
        Color = Palette.Ink;
        Alpha = 0;
    }

    public required string Text { get; init; }

    public override Box Bounds => new(isRight ? 0 : -Width, 0, Width, Top + Height);

    private float Top => isRight ? RightTop : TipHeight;

    private float Width => Layout.Width + 2 * Padding;

    private TextLayout Layout => World.Current.Service<FontLibrary>().Layout(Text, TextRoles.Pointer);

    public override string Describe() => $"marker \"{Text}\"";

    protected override void Draw(SKCanvas canvas)
    {
        var (pill, paint) = (Bounds with { Y = Top, Height = Height }, Paints.Fill(Color));
        canvas.DrawRoundRect(pill.ToSkia(), Height / 2, Height / 2, paint);
        // The corner under the tip is square, and the stem goes on in its edge.
        canvas.DrawRect(isRight ? 0 : -Height / 2, Top, Height / 2, Height / 2, paint);
        canvas.DrawRect(isRight ? 0 : -StemWidth, TipHeight - 1, StemWidth, Top - TipHeight + 2, paint);
        canvas.Save();
        canvas.Scale(isRight ? 1 : -1, 1);
        canvas.DrawPath(Tip, paint);
        canvas.Restore();
        Layout.Draw(canvas, pill.Middle.X, pill.Middle.Y, Palette.Paper);
    }
}
