namespace Merovane.App.Tests;

public sealed class PointerTests : StageTest, IPointerMovingListener
{
    private readonly SimplePointer pointer = new(7, static index => 2 * index) { Name = "i", Position = (0, 1, -0.1f), Shift = 0.5f };

    public PointerTests()
    {
        Add(pointer).ShowNow();
        pointer.SetMovingListener(this);
        pointer.SetPositionAt(2);
    }

    void IPointerMovingListener.OnPointerStartedMoving(string name) => Log.Add($"{name} starts");

    void IPointerMovingListener.OnPointerStopMoving(string name) => Log.Add($"{name} stops");

    [Theory]
    [InlineData(3, 20)]
    [InlineData(4, 32)]
    [InlineData(5, 40)]
    [InlineData(-1, 40)]
    public void A_long_way_is_gone_faster(int index, int ticks)
    {
        pointer.MoveToPosition(index, Note("there"));
        Ticks(ticks - 1);
        Assert.Equal(["i starts"], Log);
        Ticks(1);
        Assert.Equal(["i starts", "there", "i stops"], Log);
        Assert.Equal((2 * index + 0.5f, 1, -0.1f), (pointer.WorldPosition.X, pointer.WorldPosition.Y, pointer.WorldPosition.Z));
    }

    [Fact]
    public void Who_stands_there_already_makes_no_move()
    {
        pointer.MoveToPosition(2, Note("there"));
        Assert.Null(pointer.GetMoveToPositionRoutine(2));
        Assert.Equal(["there"], Log);
    }

    [Fact]
    public void The_newest_move_wins_even_over_one_that_still_waits()
    {
        pointer.MoveToPosition(3, 0.5f, Note("first"));
        Ticks(10);
        Assert.Equal(4.5f, pointer.WorldPosition.X);
        pointer.MoveToPosition(1, Note("second"));
        Ticks(60);
        Assert.Equal(2.5f, pointer.WorldPosition.X);
        Assert.Equal(["i starts", "first", "i stops", "i starts", "second", "i stops"], Log);
    }

    [Fact]
    public void Beside_the_ends_lie_places_too_but_not_a_whole_row_away()
    {
        pointer.MoveToRightOutRangePosition();
        Ticks(200);
        Assert.Equal((7, 14.5f), (pointer.GetIndex(), pointer.WorldPosition.X));
        Assert.Equal("Wrong diff: 7", Assert.Throws<ArgumentException>(() => pointer.MoveToPosition(0)).Message);
        pointer.MoveToLeftOutRangePosition();
        Ticks(200);
        Assert.Equal((-1, -1.5f), (pointer.GetIndex(), pointer.WorldPosition.X));
        Assert.Equal(["i starts", "i stops", "i starts", "i stops"], Log);
    }

    [Fact]
    public void A_shake_leaves_the_pointer_at_its_cell_or_to_its_next_move()
    {
        pointer.StartShaking();
        Ticks(5);
        Assert.NotEqual(4.5f, pointer.WorldPosition.X);
        Ticks(60);
        Assert.Equal(4.5f, pointer.WorldPosition.X);
        pointer.StartShaking();
        Ticks(5);
        pointer.MoveToPosition(3);
        Ticks(70);
        Assert.Equal(6.5f, pointer.WorldPosition.X);
    }

    [Fact]
    public void The_coming_state_is_known_while_the_pointer_fades()
    {
        pointer.Hide(2, Note("hidden"));
        Ticks(5);
        Assert.True(pointer.IsTransparent());
        Assert.False(pointer.IsShownInFuture());
        pointer.Show(Note("shown"));
        Assert.True(pointer.IsShownInFuture());
        Ticks(12);
        Assert.Equal(["hidden", "shown"], Log);
        Assert.Equal(1, pointer.GetAlpha());
    }

    [Fact]
    public void A_marker_appears_anew_at_every_cell()
    {
        var marker = Add(new StaticPointer(7, static index => 2 * index));
        Assert.False(marker.IsActive);
        marker.ShowAt(3, Note("shown"));
        Ticks(15);
        marker.ShowAt(3, Note("shown already"));
        Assert.Equal(["shown", "shown already"], Log);

        marker.ShowAt(6);
        Assert.Equal(12, marker.WorldPosition.X);
        Assert.Equal(0.075f, marker.Alpha, 3);
        Ticks(5);
        marker.HideWithAnimation(Note("left"));
        Ticks(2);
        marker.ShowAt(6, Note("back"));
        Ticks(15);
        Assert.Equal(["left", "back"], Log[2..]);
        Assert.True(marker.IsActive && marker.Alpha == 1);

        marker.Hide();
        Assert.False(marker.IsActive || marker.IsShown());
        marker.ShowImmediatelyAt(0);
        Assert.Equal(1, marker.Alpha);
        Assert.Equal("Wrong index: 7", Assert.Throws<ArgumentException>(() => marker.ShowAt(7)).Message);
    }
}
