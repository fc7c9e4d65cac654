namespace Merovane.App;

/// <summary>A list that is gone through forward and back.</summary>
public interface ICursorList<T>
{
    /// <summary>How many items <see cref="Next"/> has taken.</summary>
    int Position { get; }

    int Count { get; }

    void Add(T item);

    T Previous();

    T Next();

    void Clear();
}
