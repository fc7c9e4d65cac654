namespace Merovane.Engine.Tests;

public sealed class StageFitTests
{
    [Theory]
    [InlineData(1334, 750, 1, 0, 0)]
    [InlineData(2668, 1500, 2, 0, 0)]
    [InlineData(2000, 750, 1, 333, 0)]
    [InlineData(667, 1001, 0.5, 0, 313)]
    public void The_stage_fills_the_window_as_far_as_its_shape_allows(int width, int height, float scale, float left, float top)
    {
        var fit = new StageFit(width, height);

        Assert.Equal(scale, fit.Scale);
        Assert.Equal(new Vector2(left, top), fit.Offset);
        Assert.Equal(new SkiaSharp.SKPoint(width / 2f, height / 2f), fit.Matrix.MapPoint(667, 375));
        Assert.Equal(new Vector2(667, 375), fit.ToStage((width / 2f, height / 2f)));
    }

    [Fact]
    public void The_stage_begins_on_a_whole_pixel() => Assert.Equal(Vector2.Zero, new StageFit(1334, 751).Offset);

    [Fact]
    public void A_window_squeezed_to_nothing_still_answers_with_numbers()
    {
        var point = new StageFit(0, 0).ToStage((3, 4));

        Assert.True(float.IsFinite(point.X) && float.IsFinite(point.Y));
    }
}
