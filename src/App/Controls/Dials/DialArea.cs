namespace Merovane.App;

/// <summary>The round area of a dial that is turned with the pointer.</summary>
public sealed class DialArea : Button, IDragged
{
    private const float NumberRadius = 60;
    private const float HandleOverhang = 12;

    /// <summary>Hears where the pointer is: degrees with the clock from twelve.</summary>
    public required Action<double> Turned { get; init; }

    public required Action<ButtonState, ButtonState> StateChanged { get; init; }

    /// <summary>A click on the number in the middle has no direction to turn to. The handle reaches beyond the ring.</summary>
    public override bool Contains(Vector2 point, Box box) => (point - box.Middle).Length is >= NumberRadius and var distance && distance <= box.Width / 2 + HandleOverhang;

    public override void OnPointerDown(Vector2 point)
    {
        base.OnPointerDown(point);
        Turn(point);
    }

    public override void OnPointerDrag(Vector2 point) => Turn(point);

    protected override void OnStateChanged(ButtonState before) => StateChanged(State, before);

    private void Turn(Vector2 point)
    {
        var (x, y) = point - Object.LocalBox.Middle;
        if (x == 0 && y == 0)
            return;
        var degrees = double.RadiansToDegrees(Math.Atan2(x, -y));
        Turned(degrees < 0 ? degrees + 360 : degrees);
    }
}
