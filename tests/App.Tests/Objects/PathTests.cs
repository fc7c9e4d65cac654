namespace Merovane.App.Tests;

public sealed class PathTests : StageTest
{
    private readonly LineArrow arrow = new();
    private readonly LineDrawer drawer;

    public PathTests()
    {
        drawer = new LineDrawer { Arrow = arrow };
        arrow.IsActive = false;
        World.Root.AddAll([arrow, drawer]);
    }

    [Fact]
    public void A_path_through_the_origin_and_back_looks_the_same_on_its_way_back()
    {
        Vector3[] walk = [(3, 0), (0, 0), (3, 0), (3, 0), (-1, 2)];
        var pictures = new Stack<string>();
        foreach (var place in walk)
        {
            pictures.Push(Picture());
            drawer.DrawLine(place, Note("drawn"));
            Ticks(60);
        }
        Assert.Equal(walk.Length, Log.Count);
        Assert.Equal(walk.Length - 1, drawer.Children.Count);
        while (pictures.TryPop(out var before))
        {
            drawer.UnDrawLine(Note("undrawn"));
            Ticks(60);
            Assert.Equal(before, Picture());
        }
        Assert.Equal(2 * walk.Length, Log.Count);
    }

    [Fact]
    public void The_head_points_along_the_line_that_grows_and_never_jumps()
    {
        foreach (Vector3 place in (Vector3[])[(0, 0), (3, 0), (0, 0), (0, -3)])
        {
            drawer.DrawLine(place, null);
            Ticks(60);
        }
        Assert.Equal((0, -2.6f), (arrow[0].X, arrow[0].Y));
        var tip = arrow[1];
        drawer.UnDrawLine(null);
        for (var i = 0; i < 20; i++)
        {
            Assert.InRange(Vector3.Distance(tip, arrow[1]), 0, 0.1501f);
            tip = arrow[1];
            Ticks(1);
        }
    }

    [Fact]
    public void A_new_line_completes_the_one_under_way_and_clearing_leaves_nothing()
    {
        drawer.DrawLine((0, 0), null);
        drawer.DrawLine((3, 0), Note("first"));
        Ticks(5);
        drawer.DrawLine((3, 3), Note("second"));
        Assert.Equal(["first"], Log);
        Assert.Equal(2.6f, drawer.Children[0].Get<Polyline>()![1].X, 0.001f);

        drawer.UnDrawLine(Note("undrawn"));
        drawer.DestroyAllLines();
        Ticks(60);
        Assert.Equal(["first", "second", "undrawn"], Log);
        Assert.Empty(drawer.Children);
        Assert.False(arrow.IsActive);
    }

    private string Picture() => string.Join('\n', World.SeenLooks().Select(seen => seen.Look.Describe()));
}
