namespace Merovane.App.Tests;

public sealed class LoaderProgressTests : StageTest
{
    private readonly FontAssetLoaderDialogProgress progress = new() { Size = (100, 8) };
    private readonly List<int> percents = [];

    public LoaderProgressTests() => World.Root.Add(progress);

    [Fact]
    public void The_bar_glides_forward_only_and_tells_what_it_shows()
    {
        progress.StartProgressAnimation(percents.Add);
        Ticks(10);
        Assert.Empty(percents);

        progress.SetTargetProgress(0.5f);
        progress.SetTargetProgress(0.2f);
        Ticks(20);
        Assert.InRange(percents[^1], 25, 45);
        Ticks(100);
        Assert.Equal(50, percents[^1]);

        progress.OnProgressComplete += Note("complete");
        progress.SetTargetProgress(1.5f);
        Ticks(200);
        Assert.Equal(100, percents[^1]);
        Assert.Equal(["complete"], Log);
        Assert.Equal(percents.Order(), percents);
    }

    [Fact]
    public void A_quick_load_is_seen_for_a_second_and_fills_the_bar()
    {
        progress.StartProgressAnimation(percents.Add);
        var end = progress.EnsureMinimumDisplayTimeAsync(percents.Add);
        Ticks(59);
        Assert.False(end.IsCompleted);
        Ticks(31);
        Assert.True(end.IsCompleted);
        Assert.Equal(100, percents[^1]);
    }
}
