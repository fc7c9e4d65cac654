using SkiaSharp;

namespace Merovane.App;

/// <summary>
/// A line that embraces a run of cells, with a tag on its stem. Its object lies between the two ends.
/// A longer tag gets narrower, to leave its neighbours room.
/// </summary>
public sealed class Bracket : Figure
{
    /// <summary>How far the ends stay away from the cells.</summary>
    public const float Gap = 16;

    private const float LineWidth = 5;
    private const float Corner = 12;
    private const float Depth = 18;
    private const float TagStart = 27;
    private const float Duration = 0.25f;

    private Pill tag = new("", TextRoles.Pointer);
    private BracketSide side;
    private float length;

    public Bracket() => Color = Palette.Paper;

    public string Text { get => tag.Text; set => this.Change(static at => ref at.tag, tag with { Text = value }); }

    public BracketSide Side { get => side; set => this.Change(static at => ref at.side, value); }

    /// <summary>How long the embraced run is, in stage units.</summary>
    public float Length { get => length; set => this.Change(static at => ref at.length, value); }

    public override Box Bounds
    {
        get
        {
            var (half, tagBox) = (length / 2 + LineWidth / 2, Tag.Around(TagMiddle));
            return side switch
            {
                BracketSide.Left => new Box(tagBox.X, -half, LineWidth / 2 - tagBox.X, 2 * half),
                BracketSide.Right => new Box(-LineWidth / 2, -half, tagBox.Right + LineWidth / 2, 2 * half),
                _ => new Box(MathF.Min(-half, tagBox.X), -LineWidth / 2, MathF.Max(2 * half, tagBox.Width), tagBox.Bottom + LineWidth / 2),
            };
        }
    }

    protected override Box Reach => Bounds.Grown(1);

    private Pill Tag => side == BracketSide.Below ? tag.Within(length) : tag;

    private Vector2 TagMiddle => side switch
    {
        BracketSide.Left => (-TagStart - tag.Width / 2, 0),
        BracketSide.Right => (TagStart + tag.Width / 2, 0),
        _ => (0, TagStart + tag.Height / 2),
    };

    /// <summary>Slides and stretches to another run; one that is not seen appears there.</summary>
    public Animation Embrace(Vector3 middle, float newLength) => done =>
    {
        if (Alpha == 0)
            (Position, Length) = (middle, newLength);
        Animations.Together(this.FadeTo(1, Duration), this.GlideTo(middle, Duration), this.Go(static at => ref at.length, newLength, Duration))(done);
    };

    public Animation Hide() => this.FadeTo(0, Duration / 2);

    public override string Describe() => $"bracket {length:F0} \"{Text}\"";

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Save();
        canvas.RotateDegrees(side switch { BracketSide.Left => 90, BracketSide.Right => -90, _ => 0 });
        DrawLine(canvas, length / 2, Paints.Stroke(Color, 1, LineWidth));
        canvas.Restore();
        if (Text != "")
            Tag.Draw(canvas, TagMiddle, Color, Palette.Label);
    }

    private void DrawLine(SKCanvas canvas, float half, SKPaint paint)
    {
        canvas.DrawLine(-half, 0, -half, Depth - Corner, paint);
        canvas.DrawArc(new SKRect(-half, Depth - 2 * Corner, -half + 2 * Corner, Depth), 90, 90, false, paint);
        canvas.DrawLine(-half + Corner, Depth, half - Corner, Depth, paint);
        canvas.DrawArc(new SKRect(half - 2 * Corner, Depth - 2 * Corner, half, Depth), 0, 90, false, paint);
        canvas.DrawLine(half, 0, half, Depth - Corner, paint);
        if (Text != "")
            canvas.DrawLine(0, Depth, 0, TagStart + 1, paint);
    }
}
