namespace Merovane.Engine;

/// <summary>Takes the wheel when it is turned over this or anything below it.</summary>
public interface IWheelTaker
{
    /// <summary>Notches of the wheel, up is positive. False leaves them to whoever lies further out.</summary>
    bool OnWheel(Vector2 notches);
}
