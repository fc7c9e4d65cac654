namespace Merovane.App.Tests;

public sealed class SpriteTests : StageTest
{
    [Fact]
    public void The_last_wish_wins_and_everybody_is_called_back_once()
    {
        var sprite = Add(new ItemSprite { Components = [new NodeDisc()] });
        sprite.HideNow();
        sprite.Show(Note("first shown"));
        Ticks(10);
        var half = sprite.Look.Alpha;
        sprite.Hide(Note("hidden"));
        Assert.Equal(["first shown"], Log);
        Assert.InRange(half, 0.4f, 0.6f);
        Assert.Equal(half, sprite.Look.Alpha, 0.051f);
        Ticks(2);
        sprite.Show(Note("shown"));
        Ticks(30);
        Assert.True(sprite.IsShown());
        Assert.Equal(["first shown", "hidden", "shown"], Log);

        sprite.Hide(Note("gone"));
        Ticks(25);
        Assert.False(sprite.IsActive);
        sprite.Hide(Note("gone already"));
        Assert.Equal(["gone", "gone already"], Log[3..]);
    }

    [Fact]
    public void A_look_with_a_state_starts_with_the_one_that_is_seen_and_ignores_a_repeated_wish()
    {
        var sign = Add(new DeleteSymbolSprite { Components = [new NodeDisc()] });
        sign.Hide(Note("hidden"));
        sign.Hide(Note("again"));
        Assert.Equal(["again"], Log);
        Ticks(6);
        Assert.Equal(["again"], Log);
        Ticks(1);
        Assert.Equal(["again", "hidden"], Log);
        Assert.False(sign.IsActive);
    }

    [Fact]
    public void A_worker_spins_up_and_turns_back_to_rest()
    {
        var worker = Add(new RotatableComponent { ZAngle = 90 });
        worker.StartRotate();
        Ticks(60);
        Assert.InRange(worker.Rotation, -48, -45);
        worker.StopRotate(Note("at rest"));
        Ticks(31);
        Assert.Equal(0, worker.Rotation % 360, 0.01f);
        Assert.Equal(["at rest"], Log);
    }
}
