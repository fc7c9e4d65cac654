namespace Merovane.App.Tests;

public sealed class MoveTests : StageTest
{
    private readonly Shape moved = new();

    public MoveTests() => World.Root.Add(new SceneObject("parent") { Children = [moved] });

    [Fact]
    public void A_move_covers_nine_units_a_second_and_arrives_exactly()
    {
        moved.MoveTo((0.6f, 0))(Note("there"));
        Assert.Equal(0.15f, moved.Position.X, 5);
        Ticks(3);
        Assert.Equal(new Vector3(0.6f, 0), moved.Position);
        Assert.Empty(Log);
        Ticks(1);
        moved.MoveTo((0.6f, 0))(Note("there already"));
        Assert.Equal(["there", "there already"], Log);
    }

    [Fact]
    public void A_move_replaced_in_the_middle_goes_on_from_there()
    {
        moved.MoveTo((9, 0))(Note("right"));
        Ticks(29);
        moved.MoveTo((0, 0), 0.5f)(Note("back"));
        Assert.Equal(["right"], Log);
        Assert.Equal(4.425f, moved.Position.X, 3);
        Ticks(60);
        Assert.Equal(["right", "back"], Log);
        Assert.Equal(default, moved.Position);
    }

    [Fact]
    public void A_move_that_nobody_sees_is_there_at_once()
    {
        moved.MoveTo((5, 0))(Note("seen"));
        moved.Object.Parent!.IsActive = false;
        Ticks(1);
        Assert.Equal(5, moved.Position.X);
        moved.MoveTo((7, 0))(Note("unseen"));
        Assert.Equal(7, moved.Position.X);
        Assert.Equal(["seen", "unseen"], Log);
    }

    [Theory]
    [InlineData(0.5f, 30)]
    [InlineData(0, 0)]
    public void A_colour_ends_at_the_very_one_that_was_wished(float seconds, int ticks)
    {
        moved.TintTo(Palette.Look, seconds)(Note("done"));
        Ticks(ticks);
        Assert.Equal(Palette.Look, moved.Color);
        Assert.Equal(["done"], Log);
    }

    [Fact]
    public void Turns_at_the_same_time_add_up()
    {
        AppUtils.RotateZRoutine(moved, 90, 0.5f)(Note("quarter"));
        Ticks(10);
        AppUtils.RotateZRoutine(moved, -30, 0.25f)(Note("back"));
        Ticks(20);
        Assert.Equal(60, moved.Rotation, 3);
        Assert.Equal(["back", "quarter"], Log);
    }
}
