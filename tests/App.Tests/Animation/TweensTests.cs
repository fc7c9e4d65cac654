namespace Merovane.App.Tests;

public sealed class TweensTests : StageTest
{
    private readonly Shape look = new();

    public TweensTests() => World.Root.Add(look);

    [Fact]
    public void A_fade_over_a_duration_is_a_straight_line_and_calls_back_in_the_tick_after_it()
    {
        Tweens.FadeRendererOverDuration(look, 0, 1, 0.5f, Note("done"));
        Assert.Equal(1 / 30f, look.Alpha, 5);
        Ticks(29);
        Assert.Equal(1, look.Alpha);
        Assert.Empty(Log);
        Ticks(1);
        Assert.Equal(["done"], Log);
    }

    [Theory]
    [InlineData(0, 1, 1, 20)]
    [InlineData(0, 1, 3, 7)]
    [InlineData(1, 0.25f, 1, 15)]
    [InlineData(0.995f, 1, 1, 0)]
    public void A_fade_at_a_speed_takes_its_ticks_and_ends_at_its_end(float start, float end, float speed, int ticks)
    {
        Tweens.FadeRendererAtSpeed(look, start, end, speed, Note("done"));
        Ticks(ticks - 1);
        Assert.Equal(ticks == 0, Log.Count == 1);
        Ticks(1);
        Assert.Equal(["done"], Log);
        Assert.Equal(end, look.Alpha, 0.01f);
    }

    [Fact]
    public void A_delayed_fade_shows_its_start_at_once_and_then_waits()
    {
        Tweens.FadeRendererAtSpeedAfterDelay(0.5f, look, 0, 1, 4, Note("done"));
        Ticks(29);
        Assert.Equal(0, look.Alpha);
        Ticks(1);
        Assert.Equal(0.2f, look.Alpha, 5);
        Ticks(5);
        Assert.Equal(["done"], Log);
    }

    [Fact]
    public void A_new_fade_goes_on_from_where_the_running_one_is()
    {
        Tweens.FadeRendererAtSpeed(look, 0, 1, 1, Note("in"));
        Ticks(9);
        Tweens.FadeRendererAtSpeed(look, 1, 0, 1, Note("out"));
        Assert.Equal(["in"], Log);
        Assert.Equal(0.45f, look.Alpha, 5);
        Ticks(10);
        Assert.Equal(["in", "out"], Log);
        Assert.Equal(0, look.Alpha);
    }

    [Fact]
    public void A_part_follows_its_own_later_fade_and_all_the_others_end_normally()
    {
        var other = new Shape();
        World.Root.Add(other);
        Tweens.FadeRenderersOverDuration([look, null, other], 0, 1, 0.5f, Note("both"));
        Ticks(9);
        Tweens.FadeOutRenderer(look, Note("one"), 0.1f);
        Ticks(6);
        Assert.Equal(["one"], Log);
        Ticks(15);
        Assert.Equal(["one", "both"], Log);
        Assert.Equal((0, 1), (look.Alpha, other.Alpha));
    }

    [Fact]
    public void A_value_set_by_hand_stays()
    {
        Tweens.FadeRendererOverDuration(look, 0, 1, 0.5f, Note("done"));
        Tweens.SetRendererAlpha(look, 0.4f);
        Tweens.SetRendererAlpha(look, 1.4f);
        Ticks(30);
        Assert.Equal(0.4f, look.Alpha);
        Assert.Equal(["done"], Log);
    }

    [Fact]
    public void Nobody_waits_for_what_is_absent_unseen_or_there_already()
    {
        Tweens.FadeRenderersOverDuration([], 0, 1, 0.25f, Note("none"));
        Tweens.FadeInRenderer(look, Note("there"), 0.25f);
        Tweens.FadeInRenderersOneByOne([], 0, Note("list"), true, 0.25f);
        look.IsActive = false;
        Tweens.FadeOutRenderer(look, Note("unseen"), 0.25f);
        Assert.Equal(["none", "there", "list", "unseen"], Log);
        Assert.Equal(0, look.Alpha);
    }

    [Fact]
    public void Looks_fade_one_after_another_in_either_direction()
    {
        Shape[] row = [new(), new(), new()];
        World.Root.AddAll(row.Select(shape => shape.Object));
        Tweens.FadeOutRenderersOneByOne(row, 2, Note("done"), false, 0.2f);
        Ticks(13);
        Assert.Equal([true, false, false], row.Select(shape => shape.Alpha == 1));
        Ticks(23);
        Assert.Equal(["done"], Log);
        Assert.All(row, shape => Assert.Equal(0, shape.Alpha));
    }

    [Fact]
    public void A_fade_may_lead_through_a_middle()
    {
        var group = new CanvasGroup();
        World.Root.Add(new SceneObject { Components = [group] });
        Tweens.FadeCanvasGroupThroughMiddle(group, 1, 0.2f, 0.8f, 0.1f, 0.2f, Note("done"));
        Ticks(6);
        Assert.Equal(0.25f, group.Alpha, 5);
        Ticks(12);
        Assert.Equal(0.8f, group.Alpha);
        Assert.Equal(["done"], Log);
    }

    [Fact]
    public void Impossible_fades_are_refused_before_anything_changes()
    {
        var wrongAlpha = Assert.Throws<InvalidOperationException>(() => Tweens.FadeRendererOverDuration(look, 1.2f, 0, 1, Note("never")));
        Assert.Equal("Wrong alpha. startAlpha = 1.2, endAlpha = 0", wrongAlpha.Message);
        var wrongDuration = Assert.Throws<InvalidOperationException>(() => Tweens.FadeRendererOverDuration(look, 0, 1, 0, Note("never")));
        Assert.Equal("Duration = 0", wrongDuration.Message);
        Ticks(60);
        Assert.Equal(1, look.Alpha);
        Assert.Empty(Log);
    }

    [Fact]
    public void A_running_fade_allocates_nothing()
    {
        Tweens.FadeRenderersOverDuration([look], 0, 1, 10);
        Ticks(100);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Ticks(100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
