using System.Runtime.InteropServices;

namespace Merovane.App;

/// <summary>Puts lists into a random order.</summary>
public static class ListShuffler
{
    public static void Shuffle<T>(List<T> list) => Random.Shared.Shuffle(CollectionsMarshal.AsSpan(list));
}
