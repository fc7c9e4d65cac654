namespace Merovane.App.Tests.Topics;

/// <summary>Rows of values to be sorted, and those that stand on the stage.</summary>
internal static class Rows
{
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
