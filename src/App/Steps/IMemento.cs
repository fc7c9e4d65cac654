namespace Merovane.App;

/// <summary>A state as it once was.</summary>
public interface IMemento<out T>
{
    T GetState();
}
