namespace Merovane.App;

/// <summary>Writes its state down and takes it over again.</summary>
public interface IMementoOriginator<T>
{
    IMemento<T> CreateMemento();

    void SetMemento(IMemento<T> memento);
}
