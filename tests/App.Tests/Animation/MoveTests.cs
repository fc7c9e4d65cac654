namespace Merovane.App.Tests;

public sealed class MoveTests : StageTest
{
    private readonly SceneObject moved = new() { Position = (0, 0) };

    public MoveTests() => World.Root.Add(new SceneObject("parent") { Position = (0, 1), Children = [moved] });

    [Fact]
    public void A_move_covers_nine_units_a_second_and_arrives_exactly()
    {
        var steps = 0;
        AppUtils.MoveToWithProgress(moved, (0.6f, 1), 1, () => steps++, Note("there"));
        Assert.Equal(0.15f, moved.WorldPosition.X, 5);
        Ticks(3);
        Assert.Equal((4, new Vector3(0.6f, 1)), (steps, moved.WorldPosition));
        Assert.Empty(Log);
        Ticks(1);
        AppUtils.MoveTo(moved, (0.6f, 1), Note("there already"));
        Assert.Equal(["there", "there already"], Log);
    }

    [Fact]
    public void A_move_replaced_in_the_middle_goes_on_from_there()
    {
        AppUtils.MoveTo(moved, (9, 1), Note("right"));
        Ticks(29);
        AppUtils.MoveTo(moved, (0, 1), 0.5f, Note("back"));
        Assert.Equal(["right"], Log);
        Assert.Equal(4.425f, moved.WorldPosition.X, 3);
        Ticks(60);
        Assert.Equal(["right", "back"], Log);
        Assert.Equal(new Vector3(0, 1), moved.WorldPosition);
    }

    [Fact]
    public void A_move_that_nobody_sees_is_there_at_once()
    {
        AppUtils.MoveTo(moved, (5, 1), Note("seen"));
        moved.Parent!.IsActive = false;
        Ticks(1);
        Assert.Equal(5, moved.WorldPosition.X);
        AppUtils.MoveTo(moved, (7, 1), Note("unseen"));
        Assert.Equal(7, moved.WorldPosition.X);
        Assert.Equal(["seen", "unseen"], Log);
    }

    [Fact]
    public void A_point_passes_every_corner_of_its_path()
    {
        var path = new List<Vector3>();
        AppUtils.MoveAlongRoutine(moved, [(0, 0), (1, 0), (1, 1)], 1, path.Add)(Note("there"));
        Ticks(14);
        Assert.Equal(["there"], Log);
        Assert.Contains((1, 0), path);
        Assert.Equal(new Vector3(1, 1), path[^1]);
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

    [Fact]
    public void A_height_is_told_from_where_the_move_began()
    {
        var heights = new List<float>();
        AppUtils.MoveToWithValueCallback(moved, (0, 0.7f), heights.Add, 1);
        Ticks(5);
        Assert.Equal([-0.15f, -0.3f], heights, (a, b) => MathF.Abs(a - b) < 0.0001f);
    }
}
