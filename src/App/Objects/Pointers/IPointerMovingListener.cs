namespace Merovane.App;

/// <summary>Learns when a pointer, told by its name, sets out and when it has arrived.</summary>
public interface IPointerMovingListener
{
    void OnPointerStartedMoving(string name);

    void OnPointerStopMoving(string name);
}
