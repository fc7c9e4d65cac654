namespace Merovane.Engine;

/// <summary>Takes the wheel when nothing in front of it does.</summary>
public interface IWheelTaker
{
    /// <summary>Notches of the wheel, up is positive. False leaves them to whatever lies behind.</summary>
    bool OnWheel(Vector2 notches);
}
