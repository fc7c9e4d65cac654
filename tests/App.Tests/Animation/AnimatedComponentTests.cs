namespace Merovane.App.Tests;

public sealed class AnimatedComponentTests : StageTest
{
    private readonly AnimatedComponent panel = new();

    public AnimatedComponentTests() => World.Root.Add(new Canvas { Children = [panel] });

    [Fact]
    public void A_new_fade_takes_over_at_the_alpha_reached()
    {
        panel.IsActive = false;
        panel.Show(done: Note("shown"));
        Ticks(7);
        panel.Hide(done: Note("hidden"));
        Assert.Equal(["shown"], Log);
        Assert.InRange(panel.Alpha, 0.4f, 0.6f);

        panel.Show(done: Note("shown again"));
        Ticks(30);
        Assert.Equal(["shown", "hidden", "shown again"], Log);
        Assert.Equal((true, 1), (panel.IsActive, panel.Alpha));
    }

    [Fact]
    public void What_is_hidden_is_off_and_whatever_is_so_already_calls_back_at_once()
    {
        panel.Show(done: Note("shown already"));
        panel.Hide(0.1f, Note("off"));
        Ticks(7);
        Assert.False(panel.IsActive);
        panel.Hide(done: Note("off already"));
        Assert.Equal(["shown already", "off", "off already"], Log);
    }

    [Fact]
    public void What_is_hidden_out_of_sight_does_not_come_back_with_what_lies_around_it()
    {
        var page = panel.Object.Parent!;
        page.IsActive = false;
        panel.Hide(done: Note("off"));
        page.IsActive = true;
        Assert.Equal((false, "off"), (panel.IsActive, Log.Single()));
    }
}
