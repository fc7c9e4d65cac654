namespace Merovane.Driver;

/// <summary>Finds what a learner sees.</summary>
public static class Seeing
{
    /// <summary>The looks of a kind that are seen now, from the back to the front.</summary>
    public static IEnumerable<T> Seen<T>(this World world) where T : Renderer => world.SeenLooks().Select(static seen => seen.Look).OfType<T>();
}
