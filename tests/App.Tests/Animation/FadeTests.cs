namespace Merovane.App.Tests;

public sealed class FadeTests : StageTest
{
    private readonly Shape look = new();

    public FadeTests() => World.Root.Add(look);

    [Fact]
    public void A_fade_over_a_duration_is_a_straight_line_and_calls_back_in_the_tick_after_it()
    {
        look.Alpha = 0;
        look.FadeTo(1, 0.5f)(Note("done"));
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
    public void A_value_set_by_hand_stays()
    {
        look.FadeTo(0, 0.5f)(Note("done"));
        look.Alpha = 0.4f;
        Ticks(30);
        Assert.Equal(0.4f, look.Alpha);
        Assert.Equal(["done"], Log);
    }

    [Fact]
    public void Nobody_waits_for_what_is_unseen_or_there_already()
    {
        look.FadeTo(1)(Note("there"));
        look.IsActive = false;
        look.FadeTo(0)(Note("unseen"));
        Assert.Equal(["there", "unseen"], Log);
        Assert.Equal(0, look.Alpha);
    }

    [Fact]
    public void Impossible_fades_are_refused_before_anything_changes()
    {
        var wrongAlpha = Assert.Throws<InvalidOperationException>(() => Tweens.FadeRendererAtSpeed(look, 1.2f, 0, 1, Note("never")));
        Assert.Equal("Wrong alpha. startAlpha = 1.2, endAlpha = 0", wrongAlpha.Message);
        Assert.Equal("Duration = 0", Assert.Throws<InvalidOperationException>(() => look.FadeTo(0, 0)(Note("never"))).Message);
        Ticks(60);
        Assert.Equal(1, look.Alpha);
        Assert.Empty(Log);
    }

    [Fact]
    public void A_running_fade_allocates_nothing()
    {
        look.FadeTo(0, 10)(static () => { });
        Ticks(100);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Ticks(100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
