using SkiaSharp;

namespace Merovane.Engine.Tests;

public sealed class PointerInputTests
{
    private readonly Listener client = new();
    private readonly PointerInput pointer;

    public PointerInputTests() => pointer = new PointerInput(client);

    [Fact]
    public void Of_many_moves_the_client_hears_the_last_and_always_before_a_press()
    {
        pointer.Move((1, 1));
        pointer.Move((2, 2));
        pointer.TellMove();
        pointer.TellMove();
        pointer.Move((3, 3));
        pointer.Press((4, 4));
        pointer.Release((5, 5));

        client.Heard("moved 2", "moved 4", "pressed 4", "moved 5", "released 5");
    }

    [Fact]
    public void A_release_without_a_press_in_the_window_is_nobodys()
    {
        pointer.Release((1, 1));
        pointer.Press((2, 2));
        pointer.Press((3, 3));
        pointer.Release((4, 4));
        pointer.Release((5, 5));

        client.Heard("moved 2", "pressed 2", "moved 4", "released 4");
    }

    [Fact]
    public void A_pressed_pointer_leaves_only_when_it_is_released_outside()
    {
        pointer.Press((1, 1));
        pointer.Leave();
        pointer.Release((-9, -9));
        client.Heard("moved 1", "pressed 1", "moved -9", "released -9", "left");

        pointer.Press((1, 1));
        pointer.Leave();
        pointer.Enter();
        pointer.Release((2, 2));
        client.Heard("moved 1", "pressed 1", "moved 2", "released 2");
    }

    private sealed class Listener : IWindowClient
    {
        private readonly List<string> heard = [];

        public event Action? Woken { add { } remove { } }
        public bool IsMoving => false;
        public bool NeedsDrawing => false;
        public bool IsClosed => false;
        public Cursor Cursor => Cursor.Arrow;

        public void Heard(params string[] expected)
        {
            Assert.Equal(expected, heard);
            heard.Clear();
        }

        public void PointerMoved(Vector2 point) => heard.Add($"moved {point.X}");
        public void PointerPressed(Vector2 point) => heard.Add($"pressed {point.X}");
        public void PointerReleased(Vector2 point) => heard.Add($"released {point.X}");
        public void PointerLeft() => heard.Add("left");
        public void WheelTurned(Vector2 point, Vector2 notches) { }
        public void KeyReleased(Key key) { }
        public void CloseRequested() { }
        public void Tick() { }
        public ReadOnlySpan<SKRectI> Draw(SKCanvas canvas, int width, int height, bool isKept) => [];
    }
}
