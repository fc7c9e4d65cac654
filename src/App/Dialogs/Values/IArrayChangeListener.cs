namespace Merovane.App;

/// <summary>Hears the values of a dialog after every change.</summary>
public interface IArrayChangeListener
{
    void OnArray(IReadOnlyList<int> values);
}
