namespace Merovane.Engine.Tests;

public sealed class SliderTests : IDisposable
{
    private readonly World world = new();
    private readonly List<string> log = [];

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_slider_follows_the_pointer_and_tells_each_new_value_once()
    {
        var slider = new Slider { Position = (100, 100), Size = (300, 40), MinValue = 0, MaxValue = 3 };
        slider.Pressed += () => log.Add("press");
        slider.Released += () => log.Add("release");
        slider.ValueChanged += value => log.Add($"{value}");
        world.Root.Add(new Canvas { Children = [slider] });

        world.Pointer.Press((100, 120));
        world.Pointer.Move((155, 120));
        world.Pointer.Move((145, 300));
        world.Pointer.Move((900, 300));
        world.Pointer.Release((900, 300));
        Assert.Equal(["press", "1", "0", "3", "release"], log);

        log.Clear();
        slider.IsInteractable = false;
        world.Pointer.Press((100, 120));
        world.Pointer.Release((100, 120));
        Assert.Empty(log);
        slider.MaxValue = 2;
        Assert.Equal(["2"], log);
    }

    [Fact]
    public void A_toggle_tells_its_changes_unless_asked_not_to()
    {
        var toggle = new Toggle { Size = (88, 46) };
        toggle.Switched += isOn => log.Add($"{isOn}");
        world.Root.Add(new Canvas { Children = [toggle] });
        world.Pointer.Press((10, 10));
        world.Pointer.Release((10, 10));
        toggle.IsOn = true;
        toggle.SetWithoutNotify(false);
        Assert.Equal(["True"], log);
        Assert.False(toggle.IsOn);
    }
}
