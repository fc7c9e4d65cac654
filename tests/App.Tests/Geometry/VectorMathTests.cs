namespace Merovane.App.Tests;

public sealed class VectorMathTests
{
    [Theory]
    [InlineData(1, 1, Math.PI / 4)]
    [InlineData(-1, 1, Math.PI / 4)]
    [InlineData(0, 3, Math.PI / 2)]
    [InlineData(5, 0, 0)]
    public void The_angle_of_a_line_never_exceeds_a_quarter_turn(float x, float y, double angle) =>
        Assert.Equal(angle, VectorMath.LineAngle((0, 0), (x, y)), 6);

    [Fact]
    public void Equal_points_have_no_angle_but_one_behind_the_other_has()
    {
        Assert.Equal(Math.PI / 2, VectorMath.LineAngle((1, 2, 0), (1, 2, 0.1f)));
        var error = Assert.Throws<ArgumentException>(() => VectorMath.LineAngle((1, 2), (1, 2)));
        Assert.StartsWith("Vectors cannot be equal", error.Message);
    }
}
