using SkiaSharp;

namespace Merovane.Engine;

/// <summary>Shows a world in a window and leads the learner's input to it.</summary>
public sealed class WorldClient(World world) : IWindowClient
{
    public event Action? Woken
    {
        add => world.Woken += value;
        remove => world.Woken -= value;
    }

    public bool IsMoving => world.IsMoving || world.IsRestless;
    public bool NeedsDrawing => world.NeedsDrawing;
    public bool IsClosed => world.IsClosed;
    public Cursor Cursor => world.Pointer.IsOverClickable ? Cursor.Hand : Cursor.Arrow;

    public void Tick() => world.Tick();

    public ReadOnlySpan<SKRectI> Draw(SKCanvas canvas, int width, int height, bool isKept) => world.Redraw(canvas, new StageFit(width, height).Matrix, isKept);

    public void PointerMoved(Vector2 point) => world.Guard(() => world.Pointer.Move(point));

    public void PointerPressed(Vector2 point) => world.Guard(() => world.Pointer.Press(point));

    public void PointerReleased(Vector2 point) => world.Guard(() => world.Pointer.Release(point));

    public void PointerLeft() => world.Guard(world.Pointer.Leave);

    public void WheelTurned(Vector2 point, Vector2 notches) => world.Guard(() => world.Pointer.Wheel(point, notches));

    public void KeyReleased(Key key)
    {
        if (key == Key.Escape)
            world.Guard(() => world.BackKey.Release());
    }

    public void CloseRequested() => world.Quit();
}
