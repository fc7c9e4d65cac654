namespace Merovane.Engine.Tests;

public sealed class RoutineTests : IDisposable
{
    private readonly World world = new();
    private readonly List<string> log = [];
    private readonly Probe host;

    public RoutineTests()
    {
        host = new Probe([]);
        world.Root.Add(host);
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void The_first_step_runs_in_the_call_and_then_one_a_tick()
    {
        host.StartRoutine(Count(3));
        Assert.Equal(["1"], log);
        world.Tick();
        Assert.Equal(["1", "2"], log);
        world.Tick();
        world.Tick();
        Assert.Equal(["1", "2", "3", "end"], log);
        Assert.False(world.Routines.IsRunning);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(0.25f, 15)]
    [InlineData(1, 60)]
    public void A_wait_takes_its_seconds_and_at_least_one_tick(float seconds, int ticks)
    {
        host.StartRoutine(Pause(seconds));
        for (var i = 0; i < ticks; i++)
        {
            Assert.Empty(log);
            world.Tick();
        }
        Assert.Equal(["end"], log);
    }

    [Fact]
    public void Routines_end_with_their_host_but_the_running_step_finishes()
    {
        host.StartRoutine(SwitchHostOff());
        host.IsActive = true;
        host.StartRoutine(Count(3));
        host.IsActive = false;
        world.Tick();
        Assert.Equal(["off", "1"], log);
        Assert.Null(host.StartRoutine(Count(3)));
    }

    [Fact]
    public void A_failing_first_step_reaches_the_starter_and_a_later_one_the_world()
    {
        Assert.Throws<FormatException>(() => host.StartRoutine(Fail(0)));

        Exception? reported = null;
        world.Failed += failure => reported = failure;
        host.StartRoutine(Fail(1));
        Assert.Throws<InvalidOperationException>(world.Tick);
        Assert.IsType<FormatException>(reported);
        world.RaisesFailures = false;
        world.Tick();
        Assert.False(world.Routines.IsRunning);
    }

    [Fact]
    public void Animations_join_and_follow_each_other()
    {
        var ends = new List<Action>();
        var waiting = new Animation(ends.Add);
        Animations.Together(waiting, Animations.Nothing, waiting).Then(() => log.Add("changed"))(() => log.Add("done"));
        ends[0]();
        ends[0]();
        Assert.Empty(log);
        ends[1]();
        Assert.Equal(["changed", "done"], log);
        Animations.Together()(() => log.Add("none"));
        Assert.Equal("none", log[^1]);
        Animations.Nothing.After(host, 0)(() => log.Add("at once"));
        Animations.Nothing.After(host, 0.1f)(() => log.Add("later"));
        Assert.Equal("at once", log[^1]);
    }

    private IEnumerator<Wait> Count(int last)
    {
        for (var i = 1; i <= last; i++)
        {
            log.Add($"{i}");
            yield return Wait.Tick;
        }
        log.Add("end");
    }

    private IEnumerator<Wait> Pause(float seconds)
    {
        yield return Wait.Seconds(seconds);
        log.Add("end");
    }

    private IEnumerator<Wait> SwitchHostOff()
    {
        host.IsActive = false;
        log.Add("off");
        yield return Wait.Tick;
        log.Add("never");
    }

    private static IEnumerator<Wait> Fail(int ticks)
    {
        for (var i = 0; i < ticks; i++)
            yield return Wait.Tick;
        throw new FormatException();
    }
}
