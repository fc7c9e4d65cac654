namespace Merovane.Engine.Tests;

public sealed class PointerTests : IDisposable
{
    private readonly World world = new();
    private readonly List<string> log = [];

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_press_goes_to_the_topmost_taker_only()
    {
        var dialog = new Canvas { IsActive = false, Children = [Target("shield", 0, 0, 1334, 750)] };
        world.Root.AddAll([
            dialog,
            Target("vertex", 0, 0, 66, 66),
            new Canvas { Children = [Target("button", 600, 350, 100, 100)] }]);

        Click((650, 375));
        Click((667, 348));
        Assert.Equal(["button click", "vertex click"], log);

        log.Clear();
        dialog.IsActive = true;
        Click((650, 375));
        Assert.Equal(["shield click"], log);
    }

    [Fact]
    public void What_is_not_seen_or_on_its_way_out_lets_a_click_through()
    {
        var leaving = new CanvasGroup { Children = [new CanvasGroup { Children = [Target("leaving", 0, 0, 100, 100)] }] };
        var look = new LookProbe(log) { Size = (100, 100) };
        world.Root.Add(new Canvas
        {
            Children =
            [
                Target("ground", 0, 0, 100, 100),
                new CanvasGroup { Alpha = 0, Children = [Target("faded", 0, 0, 100, 100)] },
                new SceneObject { Size = (40, 40), Components = [new Mask()], Children = [Target("cut off", 0, 0, 100, 100)] },
                leaving,
                look,
            ],
        });
        Click((50, 50));
        look.Opacity.Fade(0, 1);
        Click((50, 50));
        leaving.Opacity.Fade(0, 1);
        Click((50, 50));
        Click((20, 20));
        Assert.Equal(["look click", "leaving click", "ground click", "cut off click"], log);
    }

    [Fact]
    public void A_click_needs_press_and_release_on_the_same_living_target()
    {
        world.Root.Add(new Canvas { Children = [Target("a", 0, 0, 100, 100), Target("b", 200, 0, 100, 100)] });
        world.Pointer.Press((50, 50));
        world.Pointer.Release((250, 50));
        Assert.Empty(log);

        world.Pointer.Press((50, 50));
        world.Root.Children[0].Children[0].IsActive = false;
        world.Pointer.Release((50, 50));
        Assert.Equal(["a cancel"], log);
    }

    [Fact]
    public void A_click_does_nothing_while_a_scene_is_on_its_way()
    {
        world.Scenes.Add("lesson", static () => new SceneObject());
        world.Root.Add(new Canvas { Children = [Target("card", 0, 0, 100, 100)] });
        world.Scenes.Load("lesson");
        Click((50, 50));
        Assert.Empty(log);
    }

    [Fact]
    public void One_that_fails_under_a_resting_pointer_is_told_once_and_the_world_goes_on()
    {
        var failures = new List<string>();
        world.RaisesFailures = false;
        world.Failed += failure => failures.Add(failure.Message);
        world.Pointer.Move((50, 50));
        world.Root.Add(new Canvas { Children = [new FailingProbe { Size = (100, 100) }] });
        world.Tick();
        world.Root.Add(new Canvas { Children = [Target("in front", 0, 0, 100, 100)] });
        world.Tick();
        world.Tick();
        Assert.Equal(["hovered", "left"], failures);
    }

    [Fact]
    public void The_second_half_of_a_double_click_does_not_reach_what_the_first_has_uncovered()
    {
        var (page, behind) = (Target("page", 0, 0, 100, 100), Target("behind", 0, 0, 100, 100));
        world.Root.Add(new Canvas { Children = [behind, page] });
        page.Clicked = () => page.IsActive = false;
        Click((50, 50));
        Ticks(29);
        Click((75, 70));
        Assert.Equal(["page click"], log);
        Ticks(1);
        Click((50, 50));
        Assert.Equal(["page click", "behind click"], log);

        // Somewhere else it counts at once, and from then on everywhere.
        page.IsActive = true;
        Click((20, 50));
        Click((80, 50));
        Click((80, 50));
        Click((20, 50));
        Assert.Equal(6, log.Count);

        // What closes by itself or by Escape is no half of a double click.
        world.Pointer.IgnoreSecondClick();
        Click((50, 50));
        Assert.Equal(7, log.Count);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_list_takes_a_press_over_once_it_is_dragged_also_at_once_after_the_click_that_uncovered_it(bool isUncovered)
    {
        var (list, page) = (new DragProbe(log), Target("page", 0, 0, 100, 100));
        page.IsActive = isUncovered;
        page.Clicked = () => page.IsActive = false;
        world.Root.Add(new Canvas { Children = [new SceneObject { Size = (500, 500), Components = [list], Children = [Target("card", 0, 0, 100, 100)] }, page] });
        if (isUncovered)
        {
            Click((40, 60));
            // The second half of a double click ends, too, or the list would follow a pointer that is not pressed.
            Click((40, 60));
            world.Pointer.Move((50, 200));
            Assert.Equal(["page click"], log);
        }
        log.Clear();
        world.Pointer.Press((50, 50));
        world.Pointer.Move((50, 55));
        world.Pointer.Move((50, 120));
        world.Pointer.Release((50, 120));
        Assert.Equal(["card cancel", "drag start", "drag", "drag end"], log);
    }

    [Fact]
    public void One_release_of_escape_does_one_thing()
    {
        var (dialog, panel) = (new BackProbe(log) { Name = "dialog" }, new BackProbe(log) { Name = "panel" });
        // What lies on top is asked first, whatever appeared last.
        world.Root.AddAll([
            new Canvas { Order = 2, Children = [dialog] },
            new Canvas { Order = 1, Children = [new BackProbe(log) { Name = "frame" }, panel] },
            new BackProbe(log) { Name = "scene" }]);
        world.BackKey.Release();
        dialog.IsActive = false;
        // A second press that follows at once means the first thing, too.
        Ticks(29);
        world.BackKey.Release();
        Assert.Equal(["dialog back"], log);
        Ticks(1);
        world.BackKey.Release();
        panel.IsActive = false;
        Ticks(30);
        world.BackKey.Release();
        Assert.Equal(["dialog back", "panel back", "frame back"], log);
    }

    private void Ticks(int count)
    {
        for (var i = 0; i < count; i++)
            world.Tick();
    }

    private void Click(Vector2 point)
    {
        world.Pointer.Press(point);
        world.Pointer.Release(point);
    }

    private TargetProbe Target(string name, float x, float y, float width, float height) =>
        new(log) { Name = name, Position = (x, y), Size = (width, height), Components = [new Shape()] };

    private sealed class TargetProbe(List<string> log) : Component, IPointerTarget
    {
        public Action? Clicked { get; set; }

        public void OnClick()
        {
            log.Add($"{Name} click");
            Clicked?.Invoke();
        }

        public void OnPointerCancel() => log.Add($"{Name} cancel");
    }

    private sealed class LookProbe(List<string> log) : Shape, IPointerTarget
    {
        public void OnClick() => log.Add("look click");
    }

    private sealed class FailingProbe : Component, IPointerTarget
    {
        public void OnPointerEnter() => throw new InvalidOperationException("hovered");
        public void OnPointerLeave() => throw new InvalidOperationException("left");
    }

    private sealed class DragProbe(List<string> log) : Component, IDragTaker
    {
        public bool IsDraggable => true;
        public bool OnPress() => false;
        public void OnDragStart(Vector2 stagePoint) => log.Add("drag start");
        public void OnDrag(Vector2 stagePoint) => log.Add("drag");
        public void OnDragEnd() => log.Add("drag end");
    }

    private sealed class BackProbe(List<string> log) : Component, IBackKeyTaker
    {
        public bool TakeBackKey()
        {
            log.Add($"{Name} back");
            return true;
        }
    }
}
