namespace Merovane.App.Topics.SearchTrees;

/// <summary>Finds room for what stands in a row.</summary>
internal static class Neighbours
{
    /// <summary>Pushes neighbours apart that stand too near to each other, as little as possible. Their order stays.</summary>
    public static IEnumerable<float> PushApart(IEnumerable<float> places, float distance)
    {
        // Those who push each other form a group. It stands where its members wish to be on the average.
        var groups = new Stack<(float Start, int Count)>();
        foreach (var place in places)
        {
            (float Start, int Count) group = (place, 1);
            while (groups.TryPeek(out var before) && before.Start + before.Count * distance > group.Start)
            {
                groups.Pop();
                var count = before.Count + group.Count;
                group = ((before.Start * before.Count + (group.Start - before.Count * distance) * group.Count) / count, count);
            }
            groups.Push(group);
        }
        return groups.Reverse().SelectMany(group => Enumerable.Range(0, group.Count).Select(i => group.Start + i * distance));
    }
}
