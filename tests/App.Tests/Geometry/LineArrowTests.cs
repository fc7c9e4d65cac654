namespace Merovane.App.Tests;

public sealed class LineArrowTests : StageTest
{
    private readonly LineArrow arrow = new() { Position = (1, 1), ArrowLength = 0.4f };

    public LineArrowTests() => World.Root.Add(arrow);

    [Theory]
    [InlineData(0, 0, 4, 3, 3.28f, 2.46f, 3.6f, 2.7f)]
    [InlineData(4, 3, 0, 0, 0.72f, 0.54f, 0.4f, 0.3f)]
    [InlineData(1, 0, 1, 5, 1, 4.1f, 1, 4.5f)]
    public void The_head_stands_before_the_end_of_its_line(float startX, float startY, float endX, float endY, float baseX, float baseY, float tipX, float tipY)
    {
        arrow.SetPosition((startX, startY), (endX, endY), 0.1f, 0.5f);
        AssertNear((baseX, baseY, 0.1f), arrow[0]);
        AssertNear((tipX, tipY, 0.1f), arrow[1]);

        arrow.SetPositionBackwardDirection((startX, startY), (endX, endY), 0.1f, 0.5f);
        AssertNear((tipX, tipY, 0.1f), arrow[0]);
    }

    [Fact]
    public void The_head_slides_to_its_place_and_its_base_trails()
    {
        Assert.Equal(new Vector3(1, 1), arrow.GetTailPosition());
        arrow.Draw((0, 0), (0, 0));
        arrow.MoveTo((0, 0), (4, 3), 9, 0.5f, 0.1f, Note("there"));
        Ticks(15);
        Assert.Equal(0.4f, (float)VectorMath.Distance2D(arrow[0], arrow[1]), 4);
        Ticks(15);
        AssertNear((3.6f, 2.7f, 0.1f), arrow[1]);
        arrow.MoveTo((0, 0), (4, 3), 9, 0.5f, 0.1f, Note("there already"));
        Assert.Equal(["there", "there already"], Log);

        arrow.Restart();
        Assert.Equal((1, 1), (arrow[0].X, arrow[1].Y));
    }

    private static void AssertNear(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.0001f, $"{actual} is not {expected}");
}
