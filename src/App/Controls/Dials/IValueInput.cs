namespace Merovane.App;

/// <summary>Something that gives a whole number within a range, as dialogs use it.</summary>
public interface IValueInput
{
    int GetMin();

    int GetMax();

    int GetDisplayValue();

    /// <summary>Sets the value; one outside the range raises an error and changes nothing.</summary>
    void SetValue(int value);

    void SetRandomValue();

    void SetSelectValueListener(IValueInputListener? listener);
}
