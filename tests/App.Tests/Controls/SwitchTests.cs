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
        mode.SetOffWithoutNotify();
        Ticks(8);
        Assert.Equal("Add", Caption());
        Assert.Equal(["True"], Log);

        string Caption() => mode.Object.Find<Label>()!.Text;
    }

    [Fact]
    public void A_button_pulses_and_comes_to_rest()
    {
        var button = new SmallActionButton { Size = (100, 50) };
        Place(button, new ButtonColorChanger { TargetButton = button, Color1 = Color.White, Color2 = Color.Black, ChangeCount = 2, IsColorChangingOnStart = true });
        var turns = 0;
        for (var i = 0; i < 130; i++)
        {
            Ticks(1);
            turns += button.Ground.Color == Color.Black ? 1 : 0;
        }
        Assert.Equal(2, turns);
        Assert.Equal(Color.White, button.Ground.Color);
        Assert.False(World.IsMoving);
    }
}
