namespace Merovane.App.Tests;

public sealed class LineDrawingTests : StageTest
{
    private readonly Polyline line = new();
    private readonly LineArrow arrow = new();

    public LineDrawingTests() => World.Root.AddAll([line, arrow]);

    [Fact]
    public void A_curve_starts_at_its_first_point_and_ends_a_step_before_its_last()
    {
        LineDrawing.DrawCubicBezier(line, (0, 0), (0, 1), (1, 1), (1, 0), 100);
        Assert.Equal((100, new Vector3(0, 0)), (line.Count, line[0]));
        Assert.Equal(0.9997f, line[99].X, 4);
        Assert.Equal(0.0297f, line[99].Y, 4);
    }

    [Fact]
    public void A_curve_drawn_over_time_becomes_the_same_with_its_arrow_at_the_end()
    {
        LineDrawing.AnimateQuadraticBezierWithArrow(line, arrow, (0, 0), (1, 2), (2, 0), 30, Note("drawn"));
        Ticks(7);
        var newest = line[29];
        Assert.InRange(newest.X, 0.5f, 1.5f);
        Assert.True(Vector3.Distance(newest, arrow[1]) < 0.11f);
        Ticks(10);
        Assert.Equal(["drawn"], Log);

        var (points, tip) = (Enumerable.Range(0, 30).Select(i => line[i]).ToArray(), arrow[1]);
        LineDrawing.DrawQuadraticBezierWithArrow(line, arrow, (0, 0), (1, 2), (2, 0), 30);
        Assert.Equal(points, Enumerable.Range(0, 30).Select(i => line[i]));
        Assert.Equal(tip, arrow[1]);
    }

    [Fact]
    public void An_arrow_may_wait_for_the_end_and_a_point_has_no_direction()
    {
        LineDrawing.AnimateCubicBezierWithArrow(line, arrow, 0, (0, 0), (0, 1), (1, 1), (1, 0), 30, Note("drawn"), 0.2f, isDrawArrowAtFinalPosition: true);
        Ticks(5);
        Assert.Equal(Vector3.Zero, arrow[1]);
        Ticks(10);
        Assert.Equal(line[29].WithZ(0.2f), arrow[1]);
        LineDrawing.AnimateQuadraticBezierWithArrow(line, arrow, (1, 1), (1, 1), (1, 1), 5, Note("collapsed"));
        Ticks(5);
        Assert.Equal(["drawn", "collapsed"], Log);
    }

    [Fact]
    public void The_end_of_a_line_moves_and_reports()
    {
        var path = new List<Vector3>();
        LineDrawing.MoveLinePointTo(line, (0.25f, 0), 5, path.Add, Note("there"));
        Ticks(3);
        Assert.Equal((3, new Vector3(0.25f, 0)), (path.Count, line[1]));
        LineDrawing.MoveEdgeEndTo(null, (1, 0), 1, null, Note("no line"));
        Assert.Equal(["there", "no line"], Log);
    }

    [Fact]
    public void Lines_are_made_where_they_shall_begin()
    {
        var parent = World.Root.Add(new SceneObject("node"));
        var made = LineDrawing.CreateLine((1, 2), Color.Black, 0.08f, "link", parent);
        Assert.Equal((new Vector3(1, 2), "link", parent), (made[0], made.Name, made.Object.Parent));
        var head = LineDrawing.CreateArrow(() => new LineArrow { IsActive = false }, parent, Color.Black, 0.5f);
        Assert.True(head.IsActiveInHierarchy);
        var edge = LineDrawing.CreateEdge(() => new Edge(), parent, Color.Black.Faded(0), 0.03f, (3, 3));
        Assert.Equal((new Vector3(3, 3), new Vector3(3, 3), 0), (edge[0], edge[1], edge.Alpha));

        LineDrawing.FadeLineWithArrow(made, head, 1, 0, 0.25f, Note("faded"));
        Ticks(15);
        Assert.Equal((0, 0), (made.Alpha, head.Alpha));
        Assert.Equal(["faded"], Log);
    }
}
