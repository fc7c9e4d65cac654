using Merovane.App.Topics.Lessons;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.ArrayLesson;

/// <summary>
/// What growing costs, from the slow line that copying threatens to the flat one that is left when its cost is shared.
/// The name of each line stands at its end in the same colour, so nobody has to look for a legend.
/// </summary>
public sealed class CostChart : LessonPicture
{
    private const float GreenSpeed = 13.5f;

    private static readonly Vector2 Zero = (330, 478);
    private static readonly Vector2 RedEnd = (855, 188);
    private static readonly Vector2 GreenStart = (330, 406);
    private static readonly Vector2 GreenEnd = (855, 406);

    private static readonly Color Axis = Color.FromBytes(88, 88, 88);
    private static readonly Color Red = Color.FromBytes(232, 86, 86);
    private static readonly Color Green = Color.FromBytes(17, 150, 44);
    private static readonly Color Blue = Color.FromBytes(86, 117, 232);

    private readonly DrawnLine redLine = Line(Red, Zero, RedEnd);
    private readonly DrawnLine greenLine = new(GreenStart, GreenEnd) { Color = Green, Width = 3.75f, IsDrawn = false };
    private readonly DrawnLine curve = Line(Blue, [.. Enumerable.Range(0, 101).Select(static i => CurveAt(i))]);
    private readonly DrawnLine[] guides = [.. Enumerable.Range(1, 9).Select(static i => CreateGuide(10 * i))];

    private readonly Label redName = NameOf("O(n)", Red, RedEnd.Y);
    private readonly Label greenName = NameOf("O(1)", Green, GreenEnd.Y);
    private readonly Label curveName = NameOf("O(log n)", Blue, CurveAt(100).Y);
    private readonly Label worstCase = Caption("array_picture_worst_case", (988, RedEnd.Y + 35));
    private readonly Label amortized = Caption("array_picture_amortized", (988, GreenEnd.Y + 35));
    private readonly Label time;
    private readonly Label timesGrown = Caption("array_picture_times_grown", (620, 155));
    private readonly Picture arrowsDown = new() { Source = "Images/Array/Arrows down", Position = Stage.ToWorld((690, 400)), Size = (200, 70) };

    /// <param name="timeKey">What the upright axis counts.</param>
    public CostChart(string timeKey)
    {
        time = Caption(timeKey, (620, 155));
        foreach (var hidden in new Renderer[] { curve, greenName, curveName, worstCase, amortized, timesGrown, arrowsDown }.Concat(guides))
            hidden.Alpha = 0;
        Object.AddAll([
            new Sheet { Position = Stage.ToWorld((667, 332)), Size = (900, 440) },
            Line(Axis, Zero, (957, Zero.Y), 1.5f, arrow: 15), Line(Axis, Zero, (Zero.X, 142), 1.5f, arrow: 15),
            Caption("array_picture_number_of_values", (687, 505), HorizontalAlign.Right),
            .. guides, redLine, greenLine, curve, redName, greenName, curveName, worstCase, amortized, time, timesGrown, arrowsDown]);
    }

    /// <summary>The cost can be lower than the red line says.</summary>
    public Animation ShowArrowsDown() => arrowsDown.FadeTo(1);

    public Animation ShowCurve() => Together(
        Fade(0, arrowsDown, redName, redLine, time), Fade(1, curveName, timesGrown), curve.FadeTo(1, 1 / 3f));

    /// <summary>Each ten further values need less growth than the ten before.</summary>
    public Animation ShowGuides() => InTurn(guides.Select(static guide => guide.FadeTo(1, 1 / 30f)));

    public Animation ShowSharedCost() => Together(
        Fade(0, [curve, curveName, timesGrown, .. guides]), Fade(1, redName, redLine, time),
        greenLine.Grow((GreenEnd.X - GreenStart.X) / Stage.UnitsPerWorldUnit / GreenSpeed).Then(Fade(1, greenName, worstCase, amortized)));

    private static Animation Fade(float alpha, params Renderer[] parts) => Together(parts.Select(part => part.FadeTo(alpha)));

    /// <summary>So high is the curve over a hundredth of the red line's width: the logarithm of one more than the way there, in world units.</summary>
    private static Vector2 CurveAt(int hundredth)
    {
        var x = hundredth / 100f * (RedEnd.X - Zero.X);
        return Zero + (x, -MathF.Log(1 + x / Stage.UnitsPerWorldUnit) * Stage.UnitsPerWorldUnit);
    }

    private static DrawnLine CreateGuide(int hundredth)
    {
        var corner = CurveAt(hundredth);
        return Line(Blue, [corner with { Y = Zero.Y }, corner, corner with { X = Zero.X }], 2.25f);
    }

    private static DrawnLine Line(Color color, Vector2 from, Vector2 to, float width = 3.75f, float arrow = 0) => Line(color, [from, to], width, arrow);

    private static DrawnLine Line(Color color, Vector2[] points, float width = 3.75f, float arrow = 0) => new(points) { Color = color, Width = width, Arrow = arrow };

    private static Label NameOf(string text, Color color, float y) => new() { Text = text, Style = TextRoles.ChartName, Color = color, Position = Stage.ToWorld((873, y)) };

    private static Label Caption(string key, Vector2 middle, HorizontalAlign align = HorizontalAlign.Left) => new()
    {
        Text = TextLookup.Get(key), Style = TextRoles.ChartCaption with { Align = align }, Color = Palette.Label,
        Position = Stage.ToWorld(middle), Size = (middle.X < 900 ? 540 : 230, 30),
    };
}
