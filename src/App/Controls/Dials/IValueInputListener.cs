namespace Merovane.App;

/// <summary>Hears a dial: the value first, then what has changed it.</summary>
public interface IValueInputListener
{
    void OnValue(int value);

    void OnSwiped();

    void OnPlus();

    void OnMinus();
}
