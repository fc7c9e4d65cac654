namespace Merovane.App;

/// <summary>What a scene showed after each of its steps; the first picture always stays.</summary>
public sealed class ViewStateStack<T>(IStatefulView<T> view)
{
    private readonly SnapshotStack<T> states = new(view.GetStateToSave, view.OnPreviousState);

    public T Current => states.Peek();

    public bool IsEmpty => states.Count == 0;

    public void Save() => states.Save();

    /// <summary>Drops the newest state and has the view show the one before it.</summary>
    public void Restore() => states.Undo();

    public void Clear() => states.Clear();
}
