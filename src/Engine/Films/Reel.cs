namespace Merovane.Engine;

/// <summary>Changes in the order in which they happened, grouped by tick.</summary>
internal sealed class Reel
{
    // Each change by the track that holds its old value, each tick by its first change.
    private readonly List<Track> changes = [];
    private readonly List<int> ticks = [];
    private readonly Dictionary<(object Owner, Delegate Field), Track> tracks = [];
    private int lastTick;
    private int expected;

    /// <summary>Keeps only where everything was at the beginning, however long it is moved.</summary>
    public bool KeepsFirstOnly { get; init; }

    /// <summary>In how many ticks something changed.</summary>
    public int TickCount => ticks.Count;

    public void Note<TOwner, T>(TOwner owner, Field<TOwner, T> field, T value) where TOwner : class, IFilmed
    {
        BeginTick();
        if (Find(owner, field) is not { } track)
            tracks.Add((owner, field), track = new Track<TOwner, T>(owner, field));
        else if (KeepsFirstOnly)
            return;
        track.Note(value);
        changes.Add(track);
    }

    public void Note(Action takeBack)
    {
        BeginTick();
        changes.Add(new Deed(takeBack));
    }

    /// <summary>Takes changes back, the newest first, until so many ticks are left.</summary>
    public void TakeBack(int ticksLeft)
    {
        if (ticksLeft >= ticks.Count)
            return;
        var first = ticks[ticksLeft];
        while (changes.Count > first)
        {
            // One that cannot be taken back must not be met again.
            var change = changes[^1];
            changes.RemoveAt(changes.Count - 1);
            change.TakeBack();
        }
        ticks.RemoveRange(ticksLeft, ticks.Count - ticksLeft);
        if (ticksLeft > 0)
            return;
        tracks.Clear();
        (lastTick, expected) = (0, 0);
    }

    /// <summary>Everything will glide back from where it is now.</summary>
    public void BeginGlide()
    {
        foreach (var track in tracks.Values)
            track.BeginGlide();
    }

    public void GlideBack(float share)
    {
        foreach (var track in tracks.Values)
            track.GlideBack(share);
    }

    private void BeginTick()
    {
        var tick = World.Current.TickCount;
        if (ticks.Count > 0 && tick == lastTick)
            return;
        expected = ticks.Count > 0 ? ticks[^1] : 0;
        lastTick = tick;
        ticks.Add(changes.Count);
    }

    /// <summary>Motions change the same things in the same order in every tick, so the next track is nearly always known.</summary>
    private Track<TOwner, T>? Find<TOwner, T>(TOwner owner, Field<TOwner, T> field) where TOwner : class, IFilmed
    {
        if (expected < changes.Count && changes[expected] is Track<TOwner, T> next && next.IsOf(owner, field))
        {
            expected++;
            return next;
        }
        return tracks.GetValueOrDefault((owner, field)) as Track<TOwner, T>;
    }

    private sealed class Deed(Action takeBack) : Track
    {
        public override void TakeBack() => takeBack();
    }
}
