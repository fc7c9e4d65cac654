namespace Merovane.App;

/// <summary>Numbers for the topics that work on a row of values. Whoever takes a list gets one of their own.</summary>
public sealed class ArrayDataProvider : ExampleDataProvider
{
    private int[]? values;

    public override bool IsEmpty => values is null;

    public override void Clear() => values = null;

    /// <summary>The held values; where there are none, new random ones that are held from now on.</summary>
    public List<int> GetCustomList() => values is null ? CreateRandomList(7, 0, 20) : [.. values];

    public void SetCustomList(IEnumerable<int> list) => values = list.ToArray();

    /// <summary>Holds new random values, all different, the least one included, the greatest not.</summary>
    public List<int> CreateRandomList(int count, int min, int max)
    {
        SetCustomList(AppUtils.RandomDistinctList(count, min, max));
        return GetCustomList();
    }
}
