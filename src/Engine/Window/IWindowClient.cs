using SkiaSharp;

namespace Merovane.Engine;

/// <summary>What a window shows, and whom it tells what the learner does.</summary>
public interface IWindowClient
{
    /// <summary>One step of 1/60 second.</summary>
    void Tick();

    /// <summary>False when nothing runs: ticks pause until the next input or <see cref="Woken"/>, which bring at least one.</summary>
    bool IsMoving { get; }

    /// <summary>True when the picture has changed since it was last drawn.</summary>
    bool NeedsDrawing { get; }

    /// <summary>Draws the window, sized in pixels; <see cref="StageFit"/> says where the stage lies in it.</summary>
    /// <param name="isKept">The canvas still shows the last picture, so what has not changed may be left out.</param>
    /// <returns>The parts that were drawn, in pixels.</returns>
    ReadOnlySpan<SKRectI> Draw(SKCanvas canvas, int width, int height, bool isKept);

    // Points are in stage units, from the top left corner, y down. They may lie outside the stage.
    void PointerMoved(Vector2 point);
    void PointerPressed(Vector2 point);
    void PointerReleased(Vector2 point);
    void PointerLeft();

    /// <summary>The wheel was turned by so many notches, up and right being positive.</summary>
    void WheelTurned(Vector2 point, Vector2 notches);

    void KeyReleased(Key key);

    Cursor Cursor { get; }

    /// <summary>The window's close button, or the system, asks the program to end.</summary>
    void CloseRequested();

    /// <summary>True once the program has ended: the window closes.</summary>
    bool IsClosed { get; }

    /// <summary>Work has arrived for an idle client. May be raised on any thread.</summary>
    event Action? Woken;
}
