namespace Merovane.App;

/// <summary>The plain list with a cursor.</summary>
public sealed class CursorList<T> : ICursorList<T>
{
    private readonly List<T> items = [];

    public int Position { get; private set; }

    public int Count => items.Count;

    public void Add(T item) => items.Add(item);

    public T Previous()
    {
        var item = items[Position - 1];
        Position--;
        return item;
    }

    public T Next()
    {
        var item = items[Position];
        Position++;
        return item;
    }

    public void Clear()
    {
        Position = 0;
        items.Clear();
    }
}
