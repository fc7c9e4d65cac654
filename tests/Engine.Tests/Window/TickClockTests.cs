namespace Merovane.Engine.Tests;

public sealed class TickClockTests
{
    private static readonly TimeSpan Tick = TickClock.Tick;

    [Theory]
    [InlineData(60, 0, 1, 1)]
    [InlineData(60, 0.4, 1, 1)] // pictures come up to a fifth of their time early or late
    [InlineData(144, 0.2, 0, 1)]
    [InlineData(30, 0.1, 2, 2)]
    [InlineData(25, 0, 2, 3)]
    public void The_world_keeps_its_pace_on_any_display(int picturesPerSecond, double unevenness, int fewest, int most)
    {
        var clock = new TickClock();
        var random = new Random(1);
        var counts = new List<int>();
        clock.Advance(TimeSpan.Zero);
        for (var picture = 1; picture <= 10 * picturesPerSecond; picture++)
            counts.Add(clock.Advance(TimeSpan.FromSeconds(1) / picturesPerSecond * (picture + unevenness * (random.NextDouble() - 0.5))));

        Assert.InRange(counts.Sum(), 598, 602);
        Assert.All(counts.Skip(5), count => Assert.InRange(count, fewest, most));
    }

    [Fact]
    public void A_stall_costs_five_ticks_at_most_and_leaves_no_debt()
    {
        var clock = new TickClock();
        clock.Advance(TimeSpan.Zero);

        Assert.Equal(5, clock.Advance(Tick * 100));
        Assert.Equal(0, clock.Advance(Tick * 100.5));
        Assert.Equal(1, clock.Advance(Tick * 101));
    }

    [Fact]
    public void After_a_rest_one_tick_runs_at_once_but_never_faster_than_the_usual_step()
    {
        var clock = new TickClock();
        clock.Advance(TimeSpan.Zero);

        clock.Resume(Tick * 500);
        Assert.Equal(TimeSpan.Zero, clock.TimeLeft(Tick * 500));
        Assert.Equal(1, clock.Advance(Tick * 500));

        clock.Resume(Tick * 500.25);
        Assert.Equal(0, clock.Advance(Tick * 500.25));
        Assert.Equal(0.75, clock.TimeLeft(Tick * 500.25) / Tick, precision: 4);
    }
}
