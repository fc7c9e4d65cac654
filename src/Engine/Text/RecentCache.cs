namespace Merovane.Engine;

/// <summary>Remembers at least the last <paramref name="size"/> values that were asked for, at most twice as many.</summary>
internal sealed class RecentCache<TKey, TValue>(int size)
    where TKey : notnull
    where TValue : class
{
    private Dictionary<TKey, TValue> recent = [];
    private Dictionary<TKey, TValue> older = [];

    public TValue? Find(TKey key) =>
        recent.TryGetValue(key, out var value) ? value
        : older.Remove(key, out value) ? Add(key, value)
        : null;

    public TValue Add(TKey key, TValue value)
    {
        if (recent.Count == size)
        {
            (recent, older) = (older, recent);
            recent.Clear();
        }
        return recent[key] = value;
    }

    public void Clear()
    {
        recent.Clear();
        older.Clear();
    }
}
