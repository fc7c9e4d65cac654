namespace Merovane.App.Tests;

public sealed class AnimatedComponentTests : StageTest
{
    private readonly AnimatedComponent panel = new();

    public AnimatedComponentTests() => World.Root.Add(new Canvas { Children = [panel] });

    [Fact]
    public void A_new_fade_takes_over_at_the_alpha_reached()
    {
        panel.SetAlpha(0);
        panel.IsActive = false;
        panel.Show(Note("shown"));
        Ticks(7);
        panel.Hide(Note("hidden"));
        Assert.Equal(["shown"], Log);
        Assert.InRange(panel.GetAlpha(), 0.4f, 0.6f);

        panel.Show(Note("shown again"));
        Ticks(30);
        Assert.Equal(["shown", "hidden", "shown again"], Log);
        Assert.True(panel.IsActive);
        Assert.Equal(1, panel.GetAlpha());
    }

    [Fact]
    public void A_hidden_panel_is_off_unless_it_shall_stay()
    {
        panel.FadeOut(Note("still on"), true);
        Ticks(7);
        Assert.True(panel.IsActive);
        panel.SetAlpha(1);
        panel.FadeOut(Note("off"), false);
        Ticks(7);
        Assert.False(panel.IsActive);
        Assert.Equal(["still on", "off"], Log);
    }

    [Fact]
    public void Whatever_is_so_already_calls_back_at_once()
    {
        panel.Show(Note("opaque"));
        panel.SetAlpha(0);
        panel.Hide(Note("transparent"));
        Assert.True(panel.IsActive);
        panel.IsActive = false;
        panel.Hide(Note("inactive"));
        Assert.Equal(["opaque", "transparent", "inactive"], Log);
    }
}
