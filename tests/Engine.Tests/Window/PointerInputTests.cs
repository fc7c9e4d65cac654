namespace Merovane.Engine.Tests;

public sealed class PointerInputTests : IDisposable
{
    private readonly World world = new();
    private readonly Listener target = new();
    private readonly PointerInput pointer;

    public PointerInputTests()
    {
        pointer = new PointerInput(world, isMac: false);
        world.Root.Add(new Canvas { Children = [target] });
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void Of_many_moves_the_last_is_heard_and_always_before_a_release()
    {
        pointer.Press((1, 1));
        pointer.Move((2, 2));
        pointer.Move((3, 3));
        pointer.TellMove();
        pointer.TellMove();
        pointer.Move((4, 4));
        pointer.Release((5, 5));

        target.Heard("enter", "down 1", "drag 3", "drag 5", "up 5");
    }

    [Fact]
    public void A_release_without_a_press_in_the_window_is_nobodys()
    {
        pointer.Release((1, 1));
        pointer.Press((2, 2));
        pointer.Press((3, 3));
        pointer.Release((4, 4));
        pointer.Release((5, 5));

        target.Heard("enter", "down 2", "drag 4", "up 4");
    }

    [Fact]
    public void A_pressed_pointer_leaves_only_when_it_is_released_outside()
    {
        pointer.Press((1, 1));
        pointer.Leave();
        pointer.Release((9, 9));
        target.Heard("enter", "down 1", "drag 9", "up 9", "leave");

        pointer.Press((1, 1));
        pointer.Leave();
        pointer.Enter();
        pointer.Release((2, 2));
        target.Heard("enter", "down 1", "drag 2", "up 2");
    }

    [Fact]
    public void A_press_ends_without_a_click_when_another_window_takes_its_release()
    {
        pointer.Press((1, 1));
        pointer.Move((2, 2));
        pointer.Lose();
        pointer.Move((3, 3));
        pointer.Release((4, 4));

        target.Heard("enter", "down 1", "drag 2", "up 2");
        Assert.False(target.IsClicked);
    }

    [Theory]
    [InlineData(-3, -3)]
    [InlineData(0.125f, 0.125f)]
    [InlineData(1 / 120f, 1 / 120f)]
    [InlineData(0.087f, 0.0348f)]
    [InlineData(-1.21f, -0.484f)]
    [InlineData(1, 0.1f, true)]
    [InlineData(-0.3f, -0.03f, true)]
    [InlineData(25.7f, 2.57f, true)]
    [InlineData(0.137f, 0.0137f, true)]
    [InlineData(-0.25f, -0.025f, true)]
    [InlineData(0.1000061f, 0.0400024f, true)]
    [InlineData(-3.2000122f, -1.2800049f, true)]
    public void A_finger_on_a_trackpad_scrolls_less_far_than_the_finest_wheel(float notches, float expected, bool isMac = false)
    {
        new PointerInput(world, isMac).Turn((1, 1), (0, notches));
        Assert.Equal(expected, target.Notches, 0.0001f);
    }

    private sealed class Listener : Component, IPointerTarget, IWheelTaker
    {
        private readonly List<string> heard = [];

        public Listener() => Size = (100, 100);

        public bool IsClicked { get; private set; }

        public float Notches { get; private set; }

        public void Heard(params string[] expected)
        {
            Assert.Equal(expected, heard);
            heard.Clear();
        }

        public void OnPointerEnter() => heard.Add("enter");
        public void OnPointerLeave() => heard.Add("leave");
        public void OnPointerDown(Vector2 point) => heard.Add($"down {point.X}");
        public void OnPointerDrag(Vector2 point) => heard.Add($"drag {point.X}");
        public void OnPointerUp(Vector2 point) => heard.Add($"up {point.X}");
        public void OnClick() => IsClicked = true;

        public bool OnWheel(Vector2 notches)
        {
            Notches = notches.Y;
            return true;
        }
    }
}
