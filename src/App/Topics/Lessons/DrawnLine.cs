using SkiaSharp;

namespace Merovane.App.Topics.Lessons;

/// <summary>A line through points of the stage, straight or curved, that can be drawn before the learner's eyes.</summary>
public sealed class DrawnLine : Renderer
{
    private const int PointsOfArc = 33;

    private readonly IReadOnlyList<Vector2> points;
    private readonly Lazy<SKPath> path;
    private float share = 1;

    public DrawnLine(params IReadOnlyList<Vector2> points)
    {
        this.points = points;
        path = new(CreatePath);
        Position = Stage.ToWorld((0, 0));
        Color = Palette.Paper;
    }

    public float Width { get; init; } = 4;

    /// <summary>The length of the arrow's head, or none.</summary>
    public float Arrow { get; init; }

    /// <summary>A line that is still to be drawn has nothing to show.</summary>
    public bool IsDrawn { init => share = value ? 1 : 0; }

    public override Box Bounds
    {
        get
        {
            var (left, top) = (points.Min(static point => point.X), points.Min(static point => point.Y));
            return new Box(left, top, points.Max(static point => point.X) - left, points.Max(static point => point.Y) - top).Grown(Width / 2 + Arrow);
        }
    }

    /// <summary>The points of a hop from one place to another that rises so far above them.</summary>
    public static Vector2[] Hop(Vector2 from, Vector2 to, float height) =>
        [.. Enumerable.Range(0, PointsOfArc).Select(i => i / (PointsOfArc - 1f)).Select(t => from + (to - from) * t - (0, 4 * t * (1 - t) * height))];

    public Animation Grow(float seconds) => this.Go(static at => ref at.share, 1f, seconds);

    /// <param name="speed">Stage units a second.</param>
    public Animation GrowAtSpeed(float speed) => done =>
    {
        using var measure = new SKPathMeasure(path.Value);
        Grow(measure.Length / speed)(done);
    };

    public override string Describe() => $"line {Color} {share:F2} from {points[0]} to {points[^1]}";

    public override void Draw(SKCanvas canvas, float alpha)
    {
        using var measure = new SKPathMeasure(path.Value);
        new ArrowPen(Width, Arrow, Arrow).Draw(canvas, measure, share * measure.Length, Color.Faded(alpha));
    }

    private SKPath CreatePath()
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. points.Select(static point => new SKPoint(point.X, point.Y))], false);
        return builder.Detach();
    }
}
