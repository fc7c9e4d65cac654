namespace Merovane.App;

/// <summary>Snapshots of something, the newest on top; going back never takes the first one away.</summary>
public sealed class SnapshotStack<T>(Func<T> take, Action<T> apply)
{
    private readonly Stack<T> snapshots = [];

    public int Count => snapshots.Count;

    public void Save() => snapshots.Push(take());

    /// <summary>Drops the newest snapshot and applies the one below it.</summary>
    public void Undo()
    {
        if (snapshots.Count < 2)
            return;
        snapshots.Pop();
        apply(snapshots.Peek());
    }

    public T Peek() => snapshots.Peek();

    public T Pop() => snapshots.Pop();

    public void Clear() => snapshots.Clear();
}
