namespace Merovane.Engine;

/// <summary>The way between two values of a kind, if there is one.</summary>
public static class Blend<T>
{
    public static readonly Func<T, T, float, T>? Between = Find();

    private static Func<T, T, float, T>? Find()
    {
        Delegate? between =
            typeof(T) == typeof(float) ? new Func<float, float, float, float>(static (from, to, share) => from + (to - from) * share)
            : typeof(T) == typeof(Vector3) ? new Func<Vector3, Vector3, float, Vector3>(Vector3.Lerp)
            : typeof(T) == typeof(Color) ? new Func<Color, Color, float, Color>(Color.Lerp)
            : null;
        return between as Func<T, T, float, T>;
    }
}
