using System.Runtime.InteropServices;

namespace Merovane.App;

public static partial class AppUtils
{
    /// <summary>A whole number from 0 to the greatest, both included.</summary>
    public static int RandomUpTo(int max) => RandomRange(0, max);

    /// <summary>A whole number between two, both included.</summary>
    public static int RandomRange(int min, int max) => Random.Shared.Next(min, max + 1);

    /// <summary>Different whole numbers in any order, the least one included, the greatest not.</summary>
    public static List<int> RandomDistinctList(int count, int min, int max)
    {
        if (min >= max || count < 0 || count > (long)max - min)
            throw new ArgumentOutOfRangeException(null, $"Range {min} to {max} ({(long)max - min} values), or count {count} is illegal");
        var chosen = new HashSet<int>();
        // Floyd's way: as many draws as numbers, however large the range is.
        for (var i = max - count; i < max; i++)
            if (!chosen.Add(RandomRange(min, i)))
                chosen.Add(i);
        var list = chosen.ToList();
        Random.Shared.Shuffle(CollectionsMarshal.AsSpan(list));
        return list;
    }

    /// <summary>Some of the whole numbers between two, both included, in any order.</summary>
    public static List<int> RandomSample(int min, int max, int count) => RandomDistinctList(count, min, max + 1);
}
