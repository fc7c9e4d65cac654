namespace Merovane.App;

/// <summary>The states of a scene that steps live, without a list of steps.</summary>
public sealed class MementoStack<T>(IMementoOriginator<T> originator)
{
    private readonly SnapshotStack<IMemento<T>> mementos = new(originator.CreateMemento, originator.SetMemento);

    /// <summary>Only the first state is left: there is nothing to undo.</summary>
    public bool IsInitial => mementos.Count == 1;

    public void Save() => mementos.Save();

    public void Undo() => mementos.Undo();

    public IMemento<T> Peek() => mementos.Peek();

    /// <summary>Drops the newest state without applying another.</summary>
    public IMemento<T> Pop() => mementos.Pop();
}
