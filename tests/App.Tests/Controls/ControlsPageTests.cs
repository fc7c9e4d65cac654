namespace Merovane.App.Tests;

public sealed class ControlsPageTests : ControlTest
{
    [Fact]
    public void Every_control_looks_as_it_was_approved()
    {
        World.Root.Add(ControlsPage.Build());
        Ticks(40);
        StagePicture.Check(World, "controls");
    }

    [Fact]
    public void Every_state_can_be_told_from_the_others()
    {
        World.Root.Add(StatesPage.Build());
        Ticks(40);
        StagePicture.Check(World, "states");
    }

    [Fact]
    public void The_dock_makes_room_for_a_slider_and_a_long_message()
    {
        var dock = new Dock { HasSliderRow = true };
        dock.SliderRow.Add(new SliderWidget { Position = (52, 36), Size = (1166, 44), MaxValue = 19, StartValue = 3, HasDots = true });
        Place(new Shape { Size = (Stage.Width, Stage.Height), Color = Palette.Board }, dock);
        dock.MessagePanel.SetText(string.Join(' ', Enumerable.Repeat("A sentence that needs several lines.", 6)));
        Ticks(20);
        StagePicture.Check(World, "dock");
    }
}
