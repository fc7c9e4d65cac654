namespace Merovane.App.Tests;

public sealed class SwitchTests : ControlTest
{
    [Fact]
    public void A_switch_tells_its_one_listener_and_always_shows_its_state()
    {
        var mode = new ModeSwitcher { CaptionOn = "Delete", CaptionOff = "Add" };
        mode.SetListener(isOn => Log.Add($"old {isOn}"));
        mode.SetListener(isOn => Log.Add($"{isOn}"));
        Place(mode);
        Assert.Equal("Add", Caption());
        mode.SetOff();
        Click(mode);
        Assert.Equal(["True"], Log);
        Ticks(8);
        Assert.Equal("Delete", Caption());
        mode.SetOff();
        Ticks(8);
        Assert.Equal("Add", Caption());
        Assert.Equal(["True", "False"], Log);

        string Caption() => mode.Object.FindAll<Label>().Single(static word => word.Color == Palette.Paper).Text;
    }
}
