namespace Merovane.App.Tests;

public sealed class MovesTests : StageTest
{
    private readonly Shape thing = new();

    public MovesTests() => World.Root.Add(new SceneObject("parent") { Position = (0, 1), Children = [thing] });

    [Fact]
    public void A_move_covers_nine_units_a_second_and_arrives_exactly()
    {
        thing.MoveTo((0.6f, 1))(Note("there"));
        Assert.Equal(0, thing.Position.X - 0.6f / 7.8f, 0.1f);
        Ticks(7);
        Assert.Equal(new Vector3(0.6f, 1), thing.Position);
        Assert.Empty(Log);
        Ticks(1);
        thing.MoveTo((0.6f, 1))(Note("there already"));
        Assert.Equal(["there", "there already"], Log);
    }

    [Fact]
    public void A_newer_move_goes_on_from_where_the_older_one_is_also_from_one_that_still_waits()
    {
        thing.MoveTo((9, 0))(Note("right"));
        Ticks(29);
        thing.MoveTo((0, 0), 0.5f)(Note("back"));
        Assert.Equal(["right"], Log);
        Assert.InRange(thing.Position.X, 4.3f, 4.6f);
        Ticks(61);
        Assert.Equal(["right", "back"], Log);

        thing.MoveTo((9, 0), delay: 1)(Note("waits"));
        Ticks(10);
        thing.GlideTo((1, 0))(Note("glides"));
        Ticks(100);
        Assert.Equal((1, "waits, glides"), (thing.Position.X, string.Join(", ", Log.Skip(2))));
    }

    [Fact]
    public void What_nobody_sees_is_there_at_once()
    {
        thing.MoveTo((5, 1))(Note("seen"));
        thing.Object.Parent!.IsActive = false;
        Ticks(1);
        Assert.Equal(5, thing.Position.X);
        thing.FadeTo(0)(Note("unseen"));
        Assert.Equal((0, "seen, unseen"), (thing.Alpha, string.Join(", ", Log)));
    }

    [Fact]
    public void A_fade_goes_on_from_what_is_seen_until_a_value_is_set_by_hand()
    {
        thing.FadeTo(0, 0.5f)(Note("out"));
        Ticks(14);
        Assert.Equal(0.5f, thing.Alpha, 2);
        thing.FadeTo(1, 0.5f)(Note("in"));
        Ticks(10);
        thing.Alpha = 0.4f;
        Ticks(40);
        Assert.Equal((0.4f, "out, in"), (thing.Alpha, string.Join(", ", Log)));
    }

    [Fact]
    public void Turns_scales_and_tints_run_side_by_side()
    {
        Animations.Together(thing.TurnTo(90, 0.2f), thing.ScaleTo(2, 0.2f), thing.TintTo(Color.Black, 0.2f), thing.MoveTo((1, 0)))(Note("done"));
        Ticks(13);
        Assert.Equal((90f, 2f, Color.Black, 1f, 1), (thing.Rotation, thing.Scale.X, thing.Color, thing.Position.X, Log.Count));
    }

    [Fact]
    public void A_field_is_the_same_one_wherever_it_is_named()
    {
        var gauge = Add(new Gauge());
        gauge.Go(static at => ref at.Level, 1, 0.5f)(Note("risen"));
        Ticks(10);
        gauge.Go(static at => ref at.Level, 0, 0.25f)(Note("sunk"));
        Assert.Equal(["risen"], Log);
        Ticks(30);
        Assert.Equal((0, "risen, sunk"), (gauge.Level, string.Join(", ", Log)));
    }

    private sealed class Gauge : Component
    {
        public float Level;
    }
}
