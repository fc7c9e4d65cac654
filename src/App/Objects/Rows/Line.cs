namespace Merovane.App;

/// <summary>
/// Things in an order, each at the place of its number. When one comes or goes, the others make room or close up:
/// the nearest first, each further one a little later.
/// </summary>
/// <param name="placeOf">The place of a number, counted from 0, among so many things.</param>
public sealed class Line(Func<int, int, Vector3> placeOf) : Component
{
    private IReadOnlyList<Component> order = [];

    /// <summary>The things as they stand, or will stand when all have arrived.</summary>
    public IReadOnlyList<Component> Order => order;

    /// <summary>How fast the others move.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>How many seconds after its neighbour each of them starts.</summary>
    public float Delay { get; set; } = 0.1f;

    /// <summary>Lets the farthest one make room first, so that nobody pushes into a neighbour that still stands.</summary>
    public bool StartsFarthest { get; init; }

    public Vector3 PlaceOf(int index) => placeOf(index, order.Count);

    /// <summary>Puts these things in their places at once; whatever else stood here leaves.</summary>
    public void Set(IEnumerable<Component> things)
    {
        var before = order;
        this.Change(static at => ref at.order, [.. things]);
        foreach (var old in before.Except(order))
            old.Object.Leave();
        foreach (var (index, thing) in order.Index())
        {
            Take(thing);
            thing.Position = PlaceOf(index);
        }
    }

    /// <summary>Gives a thing a number and lets the others make room. The thing itself stays where it is until it shall <see cref="Settle"/>.</summary>
    public Animation Insert(int index, Component thing) => done =>
    {
        Take(thing);
        Reorder([.. order.Take(index), thing, .. order.Skip(index)], index, StartsFarthest)(done);
    };

    /// <summary>Brings a thing to the place of its number.</summary>
    public Animation Settle(Component thing, float speed = 1) => done => thing.MoveTo(PlaceOf(IndexOf(thing)), speed)(done);

    /// <summary>Takes a thing's number away and lets the others close up. The thing itself stays where it is.</summary>
    public Animation Remove(Component thing) => done => Reorder([.. order.Where(other => other != thing)], IndexOf(thing) - 0.5f, startsFarthest: false)(done);

    public int IndexOf(Component thing) => order.Index().First(entry => entry.Item == thing).Index;

    private void Take(Component thing)
    {
        if (thing.Object.Parent != Object)
            Object.Add(thing);
    }

    /// <param name="middle">The number at which a place opens or closes.</param>
    private Animation Reorder(IReadOnlyList<Component> newOrder, float middle, bool startsFarthest)
    {
        var before = order.Index().ToDictionary(static entry => entry.Item, entry => PlaceOf(entry.Index));
        this.Change(static at => ref at.order, newOrder);
        // Whoever keeps its place may still be on its way there: it is left alone.
        var others = order.Index().Where(entry => before.TryGetValue(entry.Item, out var place) && place != PlaceOf(entry.Index))
            .Select(entry => (Thing: entry.Item, Place: PlaceOf(entry.Index), Way: MathF.Abs(entry.Index - middle))).ToList();
        var ways = others.Select(static other => other.Way).DefaultIfEmpty();
        var first = startsFarthest ? ways.Max() : ways.Min();
        return Animations.Together(others.Select(other => other.Thing.MoveTo(other.Place, Speed, Delay * MathF.Abs(other.Way - first))));
    }
}
