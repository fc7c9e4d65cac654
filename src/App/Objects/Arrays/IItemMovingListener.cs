namespace Merovane.App;

/// <summary>Learns when an item, told by its name, sets out for another place of its array and when it has arrived.</summary>
public interface IItemMovingListener
{
    void OnItemStartMoving(string name, int currentIndex, int newIndex);

    void OnItemStopMoving(string name, int currentIndex, int newIndex);
}
