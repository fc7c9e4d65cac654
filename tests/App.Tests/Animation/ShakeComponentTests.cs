namespace Merovane.App.Tests;

public sealed class ShakeComponentTests : StageTest
{
    private static readonly Vector3 Rest = (2, 1, 0.1f);

    [Fact]
    public void A_shake_dies_out_and_ends_exactly_at_rest()
    {
        var shake = Add(new ShakeComponent { Position = Rest });
        shake.StartShaking(() => Log.Add($"done at {shake.Position.X}"));
        Ticks(10);
        Assert.Equal(2 + 0.1f * MathF.Pow(0.95f, 11) * MathF.Sin(World.Time * 60), shake.Position.X, 4);
        Ticks(34);
        Assert.Empty(Log);
        Ticks(1);
        Assert.Equal(["done at 2"], Log);
        Assert.Equal(Rest, shake.Position);
        Assert.False(World.IsMoving);
    }

    [Theory]
    [InlineData(ShakeType.Horizontal)]
    [InlineData(ShakeType.Vertical)]
    [InlineData(ShakeType.Zoom)]
    public void However_a_shake_is_cut_short_the_object_is_as_before(ShakeType type)
    {
        var shake = Add(new ShakeComponent { ShakeType = type, Position = Rest, Scale = (2, 2, 1) });
        shake.StartShaking(Note("never"));
        Ticks(5);
        Assert.NotEqual((Rest, new Vector3(2, 2, 1)), (shake.Position, shake.Scale));
        shake.StartShaking(Note("never either"));
        Ticks(5);
        shake.StopShaking();
        Assert.Equal((Rest, new Vector3(2, 2, 1)), (shake.Position, shake.Scale));

        shake.StartShaking(Note("unseen"));
        shake.IsActive = false;
        Ticks(1);
        Assert.Equal((Rest, new Vector3(2, 2, 1)), (shake.Position, shake.Scale));
        Assert.Equal(["unseen"], Log);
    }

    [Fact]
    public void Two_shakes_in_opposite_directions_mirror_each_other()
    {
        var (one, other) = (Add(new ShakeComponent()), Add(new ShakeComponent()));
        one.StartShaking();
        other.StartShakingInOppositeDirection();
        Ticks(3);
        Assert.NotEqual(0, one.Position.X);
        Assert.Equal(-one.Position.X, other.Position.X);
    }

    [Theory]
    [InlineData(0, 0.05f, 1)]
    [InlineData(0.1f, 1, 1)]
    [InlineData(0.1f, 0, int.MaxValue)]
    public void Amplitude_and_interpolation_say_how_long_it_takes(float amplitude, float interpolation, int ticks)
    {
        Add(new ShakeComponent { Amplitude = amplitude, Interpolation = interpolation }).StartShaking(Note("done"));
        Ticks(Math.Min(ticks, 1000));
        Assert.Equal(ticks == int.MaxValue, Log.Count == 0);
    }
}
