namespace Merovane.App;

/// <summary>Makes lines, edges and arrow heads, and draws curves at once or point by point.</summary>
public static class LineDrawing
{
    private const float SecondsAPoint = 0.00832f;

    // The head of a quadratic curve reaches a little beyond its end.
    private const float QuadraticArrowShift = -0.1f;

    public static Polyline CreateLine(Vector3 position, Color color, float width, string name, SceneObject parent)
    {
        var line = new Polyline { Name = name, StartColor = color, EndColor = color, StartWidth = width, EndWidth = width, [0] = position };
        parent.Add(line);
        return line;
    }

    public static Edge CreateEdge(Func<Edge> template, SceneObject parent, Color color, float width, Vector3 position)
    {
        var edge = template();
        parent.Add(edge);
        edge.StartWidth = edge.EndWidth = width;
        edge.SetColor(color);
        CollapseEdge(edge, position);
        return edge;
    }

    public static void CollapseEdge(Edge edge, Vector3 position) => edge[0] = edge[1] = position;

    public static LineArrow CreateArrow(Func<LineArrow> template, SceneObject parent, Color color, float width)
    {
        var arrow = template();
        parent.Add(arrow);
        arrow.IsActive = true;
        arrow.StartWidth = width;
        arrow.SetColor(color);
        return arrow;
    }

    public static void DrawCubicBezier(Polyline line, Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, int count)
    {
        line.Count = count;
        Trace(line, Cubic(p0, p1, p2, p3), 0, count);
    }

    public static void DrawQuadraticBezierWithArrow(Polyline line, LineArrow arrow, Vector3 p0, Vector3 p1, Vector3 p2, int count)
    {
        line.Count = count;
        Trace(line, Quadratic(p0, p1, p2), 0, count);
        PlaceArrow(line, arrow, count, 0, QuadraticArrowShift);
    }

    /// <summary>Draws the curve point by point; the arrow follows its growing end.</summary>
    public static void AnimateQuadraticBezierWithArrow(Polyline line, LineArrow arrow, Vector3 p0, Vector3 p1, Vector3 p2, int count, Action? done) =>
        Animate(line, Quadratic(p0, p1, p2), count, drawn => PlaceArrow(line, arrow, drawn, 0, QuadraticArrowShift), done);

    /// <summary>Draws the curve point by point; the arrow follows its growing end or comes when the curve is complete.</summary>
    public static void AnimateCubicBezierWithArrow(Polyline line, LineArrow arrow, float arrowShiftFromStartPointLength,
        Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, int count, Action? done, float arrowZ, bool isDrawArrowAtFinalPosition) =>
        Animate(line, Cubic(p0, p1, p2, p3), count, drawn =>
        {
            if (drawn == count || !isDrawArrowAtFinalPosition)
                PlaceArrow(line, arrow, drawn, arrowZ, arrowShiftFromStartPointLength);
        }, done);

    /// <summary>Moves the end of a line at so many units a second.</summary>
    public static void MoveLinePointTo(Polyline? line, Vector3 target, float speed, Action<Vector3>? position, Action? done) =>
        Mover.PlayPoint(line, 1, target, speed, position, done);

    /// <summary>Moves the end of an edge as fast as objects move at this speed.</summary>
    public static void MoveEdgeEndTo(Edge? edge, Vector3 target, float speed, Action<Vector3>? position, Action? done) =>
        MoveLinePointTo(edge, target, speed * Mover.UnitSpeed, position, done);

    public static void FadeLine(Polyline line, float startAlpha, float endAlpha, float duration, Action? done) =>
        FadeAll([line], startAlpha, endAlpha, duration, done);

    public static void FadeLineWithArrow(Polyline line, LineArrow arrow, float startAlpha, float endAlpha, float duration, Action? done) =>
        FadeAll([line, arrow], startAlpha, endAlpha, duration, done);

    public static void FadeEdgeWithArrow(Edge edge, LineArrow arrow, float startAlpha, float endAlpha, float duration, Action? done) =>
        FadeLineWithArrow(edge, arrow, startAlpha, endAlpha, duration, done);

    private static void FadeAll(Polyline[] lines, float startAlpha, float endAlpha, float duration, Action? done)
    {
        if (startAlpha is < 0 or > 1)
            AppLog.Error($"Wrong start alpha: {startAlpha}. It must be in [0, 1]");
        if (endAlpha is < 0 or > 1)
            AppLog.Error($"Wrong end alpha: {endAlpha}. It must be in [0, 1]");
        Tweens.FadeLinesOverDuration(lines, startAlpha, endAlpha, duration, done);
    }

    private static void Animate(Polyline line, Func<float, Vector3> curve, int count, Action<int> drawArrow, Action? done)
    {
        line.Count = count;
        var drawn = 0;
        new Motion(line)
        {
            Target = (line, nameof(Polyline.Count)),
            Ticks = count * SecondsAPoint / World.TickTime,
            Change = share =>
            {
                var reached = Math.Min((int)(share * count) + 1, count);
                Trace(line, curve, drawn, reached);
                drawn = reached;
                // What is not drawn yet waits at the growing end.
                for (var i = drawn; i < count; i++)
                    line[i] = line[drawn - 1];
                drawArrow(drawn);
            },
            Done = done,
        }.Play();
    }

    /// <summary>Puts some points of the line on the curve; the last point of all lies one step before the curve's end.</summary>
    private static void Trace(Polyline line, Func<float, Vector3> curve, int from, int to)
    {
        for (var i = from; i < to; i++)
            line[i] = curve((float)i / line.Count);
    }

    private static void PlaceArrow(Polyline line, LineArrow arrow, int drawn, float z, float shift)
    {
        // Where the curve stands still it has no direction, and the head keeps the one it had.
        if (drawn > 1 && Vector3.Distance(line[drawn - 2], line[drawn - 1]) > 0.0001f)
            arrow.SetPosition(line[drawn - 2], line[drawn - 1], z, shift);
    }

    private static Func<float, Vector3> Quadratic(Vector3 p0, Vector3 p1, Vector3 p2) => t => Quadratic(p0, p1, p2, t);

    private static Func<float, Vector3> Cubic(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3) => t =>
        Quadratic(p0, p1, p2, t) * (1 - t) + Quadratic(p1, p2, p3, t) * t;

    private static Vector3 Quadratic(Vector3 p0, Vector3 p1, Vector3 p2, float t) =>
        p0 * ((1 - t) * (1 - t)) + p1 * (2 * t * (1 - t)) + p2 * (t * t);
}
