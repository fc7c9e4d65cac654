namespace Merovane.App.Tests;

public sealed class SliderWidgetTests : ControlTest, ISliderValueListener
{
    [Fact]
    public void The_learner_is_heard_and_the_scene_only_when_it_wants()
    {
        var slider = Show(new SliderWidget { MaxValue = 10, StartValue = 3 });
        Assert.Equal("3", ValueText(slider));
        slider.SetValue(5, notify: false);
        Assert.Equal("5", ValueText(slider));
        slider.SetValue(6, notify: true);
        World.Pointer.Press((300, 320));
        World.Pointer.Move((350, 500));
        World.Pointer.Release((350, 500));
        Assert.Equal(["6", "2", "3", "up"], Log);
    }

    [Fact]
    public void The_value_text_can_wait_for_the_release_while_the_marker_shows_the_label()
    {
        var slider = Show(new SliderWidget { MaxValue = 2, MarkerLabels = ["L0", "L1", "L2"], ShowCurrentValue = false, ShowMarker = true });
        var marker = slider.Object.Find<PointerPill>()!;
        World.Pointer.Press((700, 320));
        Ticks(12);
        Assert.Equal(("", "L2", 1f), (ValueText(slider), marker.Text, marker.Alpha));
        World.Pointer.Release((700, 320));
        Ticks(12);
        Assert.Equal(("L2", 0f), (ValueText(slider), marker.Alpha));
        Assert.Equal(["2", "up"], Log);
    }

    [Fact]
    public void A_scene_can_change_the_range_lock_the_slider_and_start_anew()
    {
        var slider = Show(new SliderWidget { MaxValue = 10, StartValue = 2, MinLabel = "least", MarkerLabels = [.. Enumerable.Range(0, 21).Select(static i => $"L{i}")] });
        slider.SetMax(20);
        slider.SetMin(4);
        Assert.Equal((4, 20, "L4"), (slider.GetValue(), slider.GetMax(), ValueText(slider)));
        Assert.Equal(["4", "20"], slider.Object.FindAll<Label>().Where(static label => label.Color == Palette.Label).Select(static label => label.Text));
        slider.UnInteractable();
        World.Pointer.Press((700, 320));
        World.Pointer.Release((700, 320));
        Assert.Equal(4, slider.GetValue());
        slider.Interactable();
        World.Pointer.Press((700, 320));
        World.Pointer.Release((700, 320));
        Assert.Equal(["4", "20", "up"], Log);

        slider.SetMin(0);
        slider.ResetState();
        Assert.Equal((2, "2"), (slider.GetValue(), ValueText(slider)));
        Assert.Equal(3, Log.Count);
    }

    void ISliderValueListener.OnValueChanged(float value) => Log.Add($"{value}");

    void ISliderValueListener.OnPointerUp() => Log.Add("up");

    private static string ValueText(SliderWidget slider) => slider.Object.FindAll<Label>().Single(label => label.Color == Palette.Ink).Text;

    private SliderWidget Show(SliderWidget slider)
    {
        (slider.Position, slider.Size) = ((200, 300), (500, 44));
        slider.SliderWidgetValueChangeListener = this;
        Place(slider);
        return slider;
    }
}
