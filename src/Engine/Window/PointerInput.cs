namespace Merovane.Engine;

/// <summary>Makes one steady pointer of raw mouse events: each press has its release, and only the last of many moves counts.</summary>
internal sealed class PointerInput(World world, bool isMac)
{
    private const float PartsOfNotch = 120;
    private const float PartsOfLine = 65536;
    private const float FingerShare = 0.4f;
    private const float MacFingerShare = 0.1f;
    private const float MacWheelShare = 0.4f;

    private Vector2 place;
    private bool hasMoved;
    private bool isPressed;
    private bool hasLeft;

    public void Move(Vector2 point) => (place, hasMoved) = (point, true);

    /// <summary>Tells the world where the pointer has come to since the last time.</summary>
    public void TellMove()
    {
        if (!hasMoved)
            return;
        hasMoved = false;
        world.Guard(() => world.Pointer.Move(place));
    }

    public void Press(Vector2 point)
    {
        if (isPressed)
            return;
        isPressed = true;
        MoveTo(point);
        world.Guard(() => world.Pointer.Press(point));
    }

    public void Release(Vector2 point)
    {
        if (!isPressed)
            return;
        Move(point);
        EndPress(isClick: true);
    }

    /// <summary>Another window has come to the front and gets the release. The press ends here, or all would follow the pointer from now on.</summary>
    public void Lose()
    {
        if (isPressed)
            EndPress(isClick: false);
    }

    public void Turn(Vector2 point, Vector2 notches)
    {
        MoveTo(point);
        world.Guard(() => world.Pointer.Wheel(point, notches * ShareOf(notches.Y)));
    }

    public void Enter() => hasLeft = false;

    /// <summary>The pointer is over the window no more. A pressed one stays with the world until it is released.</summary>
    public void Leave()
    {
        hasLeft = isPressed;
        if (isPressed)
            return;
        hasMoved = false;
        world.Guard(world.Pointer.Leave);
    }

    /// <summary>How much of a notch is meant: each ten pixels of a finger's way on a trackpad may count as one, though no program scrolls as far for them.</summary>
    private float ShareOf(float notches)
    {
        // On a Mac a wheel gives lines, quickened already, in parts of 65536: 0.100006 for its slowest notch. A finger gives tenths of its
        // pixels, which are such parts only where they are eighths, too. Other programs scroll 40 pixels for a line.
        if (isMac)
            return float.IsInteger(notches * PartsOfLine) && !float.IsInteger(notches * 8) ? MacWheelShare : MacFingerShare;
        // Even the finest wheel turns by whole parts of a notch. Under Wayland a finger does not.
        var parts = notches * PartsOfNotch;
        return MathF.Abs(parts - MathF.Round(parts)) > 0.01f ? FingerShare : 1;
    }

    private void EndPress(bool isClick)
    {
        isPressed = false;
        TellMove();
        world.Guard(() => world.Pointer.Release(place, isClick));
        if (hasLeft)
            Leave();
    }

    private void MoveTo(Vector2 point)
    {
        Move(point);
        TellMove();
    }
}
