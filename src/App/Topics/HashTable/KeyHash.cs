namespace Merovane.App.Topics.HashTable;

/// <summary>Turns a key into a number that says nothing about the key but is always the same for it.</summary>
public static class KeyHash
{
    private const uint Start = 5381;
    private const uint Mixer = 1566083941;

    /// <summary>Every second letter goes into a number of its own, and both are mixed in the end.</summary>
    public static int Compute(string key)
    {
        uint even = Start, odd = Start;
        for (var i = 0; i < key.Length; i++)
        {
            ref var half = ref i % 2 == 0 ? ref even : ref odd;
            half = half * 33 ^ key[i];
        }
        return (int)(even + odd * Mixer);
    }
}
