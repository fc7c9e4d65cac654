namespace Merovane.App.Tests;

public sealed class LineTests : StageTest
{
    private readonly Component[] things = [.. Enumerable.Range(0, 6).Select(static number => new Shape { Name = $"{number}" })];

    [Theory]
    [InlineData(false, "1,2 0,3 4")]
    [InlineData(true, "4 0,3 1,2")]
    public void Others_make_room_one_after_another(bool startsFarthest, string expected)
    {
        // In a centred row everybody gets another place.
        var row = Add(new Line(static (index, count) => (2 * index - count, 0)) { StartsFarthest = startsFarthest });
        row.Set(things[..5]);
        var before = Array.ConvertAll(things, static thing => thing.Position);

        row.Insert(2, things[5])(Note("room"));
        var starts = new SortedDictionary<int, List<string>>();
        for (var tick = 0; Log.Count == 0; tick++)
        {
            foreach (var (thing, place) in things.Zip(before))
                if (thing.Position != place && !starts.Values.Any(names => names.Contains(thing.Name)))
                    (starts.TryGetValue(tick, out var names) ? names : starts[tick] = []).Add(thing.Name);
            World.Tick();
        }

        Assert.Equal(["0", "1", "5", "2", "3", "4"], row.Order.Select(static thing => thing.Name));
        Assert.Equal(before[5], things[5].Position);
        Assert.Equal(expected, string.Join(' ', starts.Values.Select(static names => string.Join(',', names))));
        row.Settle(things[5])(Note("settled"));
        Ticks(60);
        Assert.All(row.Order.Index(), entry => Assert.Equal(row.PlaceOf(entry.Index), entry.Item.Position));
    }
}
