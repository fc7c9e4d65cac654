namespace Merovane.App.Tests.Topics;

/// <summary>Rows of values to be sorted, and those that stand on the stage.</summary>
internal static class Rows
{
    private static readonly int[][] Chosen =
    [
        [5, 2, 1, 4, 0, 6, 3, 9, 7, 8], [0, 1, 2, 3, 4, 5, 6, 7, 8, 9], [9, 8, 7, 6, 5, 4, 3, 2, 1, 0], [7, 7, 7, 7, 7, 7, 7, 7, 7, 7],
        [-3, 12, -99, 0, -3, 99, -50, -1, -2, 7],
    ];

    /// <summary>A usual row first, then sorted, equal and large values, then rows made by chance.</summary>
    public static IEnumerable<int[]> Create(int length) => [.. Chosen.Select(row => row[..length]), .. CreateRandom(10, length)];

    /// <summary>Small values of which some are equal or negative, the same in every run.</summary>
    public static IEnumerable<int[]> CreateRandom(int count, int length)
    {
        var random = new Random(11);
        return Enumerable.Range(0, count).Select(_ => Enumerable.Range(0, length).Select(_ => random.Next(-9, 10)).ToArray());
    }

    /// <summary>The values that are seen on an object, from the top to the bottom and from left to right.</summary>
    public static List<int> Read(SceneObject place) => place.FindAll<ValueLabel>()
        .Where(value => value.Alpha * value.TextAlpha > 0)
        .OrderBy(value => (-value.WorldPosition.Y, value.WorldPosition.X))
        .Select(value => int.Parse(value.Text.Replace('−', '-'))).ToList();
}
