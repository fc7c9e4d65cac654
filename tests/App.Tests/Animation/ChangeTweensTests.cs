namespace Merovane.App.Tests;

public sealed class ChangeTweensTests : StageTest
{
    private static readonly Color Red = new(1, 0, 0);

    private readonly Shape look = new();

    public ChangeTweensTests() => World.Root.Add(look);

    [Fact]
    public void A_scale_closes_a_share_of_the_gap_in_every_tick_and_arrives()
    {
        Tweens.StartScaleTo(look, (2, 2, 2), 20, Note("done"));
        Assert.Equal(1.333f, look.Scale.X, 3);
        Ticks(1);
        Assert.Equal(1.556f, look.Scale.X, 3);
        Ticks(30);
        Assert.Equal(new Vector3(2, 2, 2), look.Scale);
        Assert.Equal(["done"], Log);

        Tweens.StartScaleTo(look, (2, 2, 2), 20, Note("there"));
        Assert.Equal("there", Log[^1]);
    }

    [Fact]
    public void Two_scales_of_one_object_both_report_and_the_later_one_holds()
    {
        Tweens.StartScaleTo(look, (2, 2, 2), 20, Note("grown"));
        Tweens.StartScaleTo(look, (0.5f, 0.5f, 1), 20, Note("shrunk"));
        Ticks(60);
        Assert.Equal(new Vector3(0.5f, 0.5f, 1), look.Scale);
        Assert.Equal(["grown", "shrunk"], Log);
    }

    [Fact]
    public void A_tint_ends_at_its_very_colour()
    {
        Tweens.TintSpriteOverDuration(look, Red, 0.5f, Note("done"));
        Ticks(15);
        Assert.InRange(look.Color.G, 0.4f, 0.6f);
        Ticks(15);
        Assert.Equal(Red, look.Color);
        Tweens.TintSpriteOverDuration(look, Color.White, 0, Note("at once"));
        Assert.Equal(Color.White, look.Color);
        Assert.Equal(["done", "at once"], Log);
    }

    [Fact]
    public void A_colour_sets_the_transparency_unless_a_fade_does()
    {
        var line = new Polyline();
        World.Root.Add(line);
        Tweens.HideLine(line);
        Tweens.SetLineColor(line, Red.Faded(0.5f));
        Assert.Equal((0.5f, Red), (line.Alpha, line.EndColor));

        Tweens.FadeLineAtSpeed(line, 0.5f, 0, 1);
        Tweens.SetLineColor(line, Color.Black);
        Ticks(10);
        Assert.Equal((0, Color.Black), (line.Alpha, line.StartColor));
    }

    [Theory]
    [InlineData(1, 99, 99, 0.5f, 1)]
    [InlineData(1, 99, 1, 1, 0.5f)]
    [InlineData(1, 99, 50, 1, 1)]
    [InlineData(1, 99, 0, 1, 0.5f)]
    [InlineData(1, 99, 120, 0.5f, 1)]
    [InlineData(0, 1, 0.5f, 1, 1)]
    public void Values_go_from_red_to_green(int min, int max, float value, float red, float green) =>
        Assert.Equal(new Color(red, green, 0.5f), Tweens.ValueToRedGreenColor(min, max, value));

    [Fact]
    public void Counters_end_with_their_last_number()
    {
        var numbers = new List<int>();
        Tweens.CountIntOverDuration(look, 0, 100, 0.5f, numbers.Add, Note("done"));
        Ticks(30);
        Assert.Equal([3, 6, 10], numbers[..3]);
        Assert.Equal((30, 100), (numbers.Count, numbers[^1]));
        Assert.Equal(["done"], Log);
        Assert.Equal("Duration = 0", Assert.Throws<InvalidOperationException>(() => Tweens.CountFloatOverDuration(look, 0, 1, 0, null)).Message);
    }

    [Fact]
    public void Every_number_is_counted_once_however_many_fall_into_a_tick()
    {
        var numbers = new List<int>();
        Tweens.CountEveryIntOverDuration(look, 0, 5, 0.0416f, numbers.Add);
        Assert.Equal([0, 1, 2], numbers);
        Ticks(5);
        Assert.Equal([0, 1, 2, 3, 4], numbers);
        Tweens.CountEveryIntOverDuration(look, 3, 3, 1, numbers.Add);
        Assert.Equal(5, numbers.Count);
    }
}
