namespace Merovane.Engine.Tests;

public sealed class LifeTests : IDisposable
{
    private readonly World world = new();
    private readonly List<string> log = [];

    public void Dispose() => world.Dispose();

    [Fact]
    public void Everything_is_created_before_anything_is_enabled()
    {
        world.Root.Add(new SceneObject("row") { Children = [new Probe(log) { Name = "a" }, new Probe(log) { Name = "b" }] });
        Assert.Equal(["a create", "b create", "a enable", "b enable"], log);
    }

    [Fact]
    public void An_inactive_object_is_created_when_it_is_first_switched_on_and_only_then()
    {
        var parent = world.Root.Add(new SceneObject("row") { IsActive = false, Children = [new Probe(log) { Name = "a" }] });
        world.Tick();
        Assert.Empty(log);

        parent.IsActive = true;
        Assert.Equal(["a create", "a enable"], log);

        parent.IsActive = false;
        parent.IsActive = true;
        Assert.Equal(["a create", "a enable", "a disable", "a enable"], log);
    }

    [Fact]
    public void A_hook_may_switch_its_own_object_off()
    {
        Probe? probe = null;
        probe = new Probe(log) { Name = "a", WhenCreated = () => probe!.IsActive = false };
        world.Root.Add(probe);
        world.Tick();
        Assert.Equal(["a create"], log);
        Assert.False(world.IsMoving);

        probe.IsActive = true;
        Assert.Equal(["a create", "a enable"], log);
    }

    [Fact]
    public void One_that_leaves_at_its_creation_does_not_take_its_neighbour_along()
    {
        Probe? leaving = null;
        leaving = new Probe(log) { Name = "a", WhenCreated = () => leaving!.Destroy() };
        var row = world.Root.Add(new SceneObject("row") { Children = [leaving, new Probe(log) { Name = "b" }] });
        Assert.Equal(["a create", "a destroy", "b create", "b enable"], log);
        Assert.Single(row.Children);
    }

    [Fact]
    public void Destroying_ends_an_object_and_all_below_it_at_once()
    {
        var parent = world.Root.Add(new SceneObject("row") { Children = [new Probe(log) { Name = "a" }] });
        var probe = parent.Find<Probe>()!;
        log.Clear();

        parent.Destroy();
        Assert.Equal(["a disable", "a destroy"], log);
        Assert.True(probe.IsDestroyed);
        Assert.Empty(world.Root.Children);
    }

    [Fact]
    public void One_that_fails_at_its_end_keeps_nobody_on_the_stage()
    {
        var failures = 0;
        world.RaisesFailures = false;
        world.Failed += _ => failures++;
        var row = world.Root.Add(new SceneObject("row")
        {
            Children = [new Probe(log) { Name = "a", WhenDestroyed = () => throw new FormatException() }, new Probe(log) { Name = "b" }],
        });
        row.Destroy();
        Assert.Equal("b destroy", log[^1]);
        Assert.Empty(world.Root.Children);
        Assert.Equal(1, failures);
    }

    [Fact]
    public void Searches_skip_what_is_inactive_unless_asked()
    {
        var row = world.Root.Add(new SceneObject("row")
        {
            Children = [new Probe(log) { Name = "hidden", IsActive = false }, new Probe(log) { Name = "shown" }],
        });
        Assert.Equal("shown", row.Find<Probe>()!.Name);
        Assert.Single(row.FindAll<Probe>());
        Assert.Equal(2, row.FindAll<Probe>(includeInactive: true).Count);

        row.IsActive = false;
        Assert.Null(row.Find<Probe>());
    }

    [Fact]
    public void A_scene_takes_along_what_it_put_elsewhere()
    {
        var shared = world.Root.Add(new SceneObject("shared"));
        world.Scenes.Add("lesson", () => new SceneObject { Children = [new Probe(log) { Name = "button" }] });
        var completed = 0;
        world.Scenes.Load("lesson")!.Completed += _ => completed++;
        Assert.False(shared.Children.Any());
        world.Tick();
        Assert.Equal(1, completed);

        world.Root.Children[1].Children[0].MoveInto(shared, 0);
        shared.Add(new SceneObject("new"));
        world.Scenes.AddLasting(new SceneObject("dialog"));
        world.Scenes.Unload("lesson")!.Completed += _ => completed++;
        world.Tick();
        Assert.Equal(2, completed);
        Assert.Empty(shared.Children);
        Assert.Equal(["shared", "dialog"], world.Root.Children.Select(static child => child.Name));
        Assert.Null(world.Scenes.Load("unknown"));
        Assert.Null(world.Scenes.Unload("lesson"));
    }

    [Fact]
    public void The_scene_in_front_has_the_stage_to_itself()
    {
        var shared = world.Root.Add(new SceneObject("shared"));
        var (hidden, label) = (new SceneObject("hidden"), new SceneObject("label"));
        world.Scenes.Add("lesson", () => new SceneObject { Children = [hidden] });
        world.Scenes.Add("exercise", static () => new SceneObject());
        world.Scenes.Load("lesson");
        world.Tick();
        shared.Add(label);
        world.Scenes.Load("exercise");
        world.Tick();
        Assert.False(hidden.IsActiveInHierarchy || label.IsActiveInHierarchy);

        hidden.IsActive = false;
        world.Scenes.Unload("exercise");
        world.Tick();
        Assert.True(label.IsActiveInHierarchy && hidden.Parent!.IsActiveInHierarchy);
        Assert.False(hidden.IsActiveInHierarchy);
    }

    [Fact]
    public void A_place_in_the_world_holds_under_scaled_and_turned_parents()
    {
        var left = world.Root.Add(new SceneObject("left") { Position = (-2, 1), Scale = (2, 2, 1) });
        var right = world.Root.Add(new SceneObject("right") { Position = (3, 0), Rotation = 90 });
        var child = left.Add(new SceneObject("child") { Position = (1, 1, 0.5f) });
        Assert.Equal(new Vector3(0, 3, 0.5f), child.WorldPosition);

        right.Add(child);
        child.WorldPosition = (0, 3, 0.5f);
        Assert.True(Vector3.Distance((0, 3, 0.5f), child.WorldPosition) < 0.0001f);
        Assert.True(Vector3.Distance((3, 3, 0.5f), child.Position) < 0.0001f, $"{child.Position}");
    }
}
