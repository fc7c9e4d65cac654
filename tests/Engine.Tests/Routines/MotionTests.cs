namespace Merovane.Engine.Tests;

public sealed class MotionTests : IDisposable
{
    private readonly World world = new();
    private readonly SceneObject seen;
    private readonly List<string> log = [];

    public MotionTests() => seen = world.Root.Add(new SceneObject("seen"));

    public void Dispose() => world.Dispose();

    [Fact]
    public void The_first_change_lies_in_the_call_and_the_end_a_tick_after_the_last_one()
    {
        Play("a", 2.5f);
        Assert.Equal(["a 0.4"], log);
        world.Tick();
        world.Tick();
        Assert.Equal(["a 0.4", "a 0.8", "a 1"], log);
        world.Tick();
        Assert.Equal(["a end", "a done"], log[3..]);
        Assert.False(world.IsMoving);

        log.Clear();
        Play("at once", 0);
        Assert.Equal(["at once 1", "at once end", "at once done"], log);
    }

    [Fact]
    public void The_newest_wins_and_the_replaced_one_reports_at_once_and_once()
    {
        Play("a", 4);
        Play("b", 4, target: "another");
        Play("c", 1);
        Assert.Equal(["a 0.25", "b 0.25", "a done", "c 1"], log);
        world.Tick();
        Assert.Equal(["b 0.5", "c end", "c done"], log[4..]);
    }

    [Fact]
    public void A_new_wish_wins_over_all_that_the_replaced_one_had_before_it()
    {
        Play("a", 4, whenDone: () => Play("b", 4, whenDone: () => Play("c", 4)));
        Play("new", 1);
        Assert.Equal(["a 0.25", "a done", "b done", "c done", "new 1"], log);
    }

    [Fact]
    public void Even_one_that_always_starts_again_can_be_replaced()
    {
        void Pulse() => Play("pulse", 4, whenDone: Pulse);
        Pulse();
        Play("new", 1);
        world.Tick();
        Assert.Equal(["new 1", "new end", "new done"], log[^3..]);
        Assert.False(world.IsMoving);
    }

    [Fact]
    public void A_fade_that_a_value_set_by_hand_has_overtaken_changes_and_hides_nothing_more()
    {
        var look = new Shape();
        world.Root.Add(look);
        look.Opacity.Fade(0, 0.1f, Note("done"), Note("hidden"));
        look.Alpha = 1;
        for (var i = 0; i < 10; i++)
            world.Tick();
        Assert.Equal(1, look.Alpha);
        Assert.Equal(["done"], log);

        Action Note(string what) => () => log.Add(what);
    }

    [Fact]
    public void What_nobody_sees_jumps_to_its_end()
    {
        Play("a", 10);
        seen.IsActive = false;
        world.Tick();
        Play("b", 10);
        Assert.Equal(["a 0.1", "a 1", "a end", "a done", "b 1", "b end", "b done"], log);
    }

    public static TheoryData<string, Action<World, SceneObject>, string> Endings => new()
    {
        { "its time is up", static (_, _) => { }, "a 1, a end, a done" },
        { "nobody sees it", static (_, part) => part.IsActive = false, "a 1, a end, a done" },
        { "the next step begins", static (world, _) => world.FinishMotions(), "a 1, a end, a done" },
        { "somebody else goes on from there", static (_, _) => Motion.Stop("one"), "a done" },
        { "its board is put back", static (world, _) => world.CutMotions(), "" },
        { "its scene goes", static (world, _) => world.Scenes.Unload("lesson"), "" },
    };

    [Theory, MemberData(nameof(Endings))]
    public void Each_ending_tells_its_part_and_leaves_nothing(string why, Action<World, SceneObject> end, string heard)
    {
        var part = new SceneObject();
        world.Scenes.Add("lesson", () => new SceneObject { Children = [part] });
        world.Scenes.Load("lesson");
        world.Tick();
        Play("a", 2, on: part);
        end(world, part);
        for (var i = 0; i < 3; i++)
            world.Tick();
        Assert.Equal((why, heard), (why, string.Join(", ", log.Skip(1))));
        Assert.Equal((0, false), (world.Motions.Count, world.IsMoving));
    }

    private void Play(string name, float ticks, string target = "one", SceneObject? on = null, Action? whenDone = null) => new Motion(on ?? seen)
    {
        Target = target,
        Ticks = ticks,
        Change = share => log.Add($"{name} {share}"),
        AtEnd = () => log.Add($"{name} end"),
        Done = () =>
        {
            log.Add($"{name} done");
            whenDone?.Invoke();
        },
    }.Play();
}
