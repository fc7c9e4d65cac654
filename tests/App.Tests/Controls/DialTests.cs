namespace Merovane.App.Tests;

public sealed class DialTests : ControlTest, IValueInputListener
{
    [Theory]
    [InlineData(360, 360, 360)]
    [InlineData(10, 3, 108)]
    [InlineData(100, 3, 10)]
    [InlineData(99, 99, 360)]
    [InlineData(250, 11, 16)]
    public void A_value_stands_at_its_whole_degree(int max, int value, float degrees)
    {
        var dial = Show(new InputValueScript { MaxValue = max });
        dial.SetValue(value);
        Assert.Equal((value, degrees), (dial.GetDisplayValue(), Filled(dial)));
    }

    [Fact]
    public void Every_value_can_be_reached_by_the_key()
    {
        var dial = Show(new InputValueScript { MaxValue = 359 });
        for (var value = 1; value <= 359; value++)
        {
            Click(Key(dial, "plus"));
            Assert.Equal(value, dial.GetDisplayValue());
        }
    }

    [Theory]
    [InlineData(0, 18, 0)]
    [InlineData(0, 54, 2)]
    [InlineData(0, 90, 2)]
    [InlineData(0, 270, 8)]
    [InlineData(0, 359, 10)]
    [InlineData(0, 1, 0)]
    [InlineData(10, 1, 10)]
    public void A_full_ring_is_turned_to_the_nearest_value(int before, float degrees, int after)
    {
        var dial = Show(new InputValueScript { MaxValue = 10 });
        dial.SetValue(before);
        Turn(dial, degrees + 0.5f);
        Assert.Equal(after, dial.GetDisplayValue());
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(225, -99)]
    [InlineData(135, 99)]
    [InlineData(180, 99)]
    [InlineData(181, -99)]
    [InlineData(90, 66)]
    public void A_ring_with_a_gap_goes_from_end_to_end(float degrees, int value)
    {
        var dial = Show(new SignedInputValueScript());
        Turn(dial, degrees);
        Assert.Equal(value, dial.GetDisplayValue());
    }

    [Fact]
    public void A_click_on_the_number_leaves_it_as_it_is()
    {
        var dial = Show(new SignedInputValueScript());
        dial.SetValue(48);
        ClickAt(Middle(dial) + (15, 10));
        Assert.Equal(48, dial.GetDisplayValue());
    }

    [Fact]
    public void The_listener_hears_the_value_and_then_its_cause()
    {
        var dial = Show(new SignedInputValueScript());
        dial.SetRange(0, 3);
        dial.SetSelectValueListener(this);
        dial.SetValue(2);
        Click(Key(dial, "plus"));
        Click(Key(dial, "plus"));
        Click(Key(dial, "minus"));
        Turn(dial, 180);
        Assert.Equal(["2", "3", "plus", "2", "minus", "3", "swiped"], Log);
        Assert.Equal(270, Filled(dial));
    }

    [Fact]
    public void A_wrong_value_changes_nothing()
    {
        var (full, signed) = (Show(new InputValueScript { MaxValue = 99 }), Show(new SignedInputValueScript()));
        full.SetValue(5);
        Assert.Equal("Wrong value: -1", Assert.Throws<ArgumentException>(() => full.SetValue(-1)).Message);
        Assert.Equal("Value 100 is out of range [-99, 99]", Assert.Throws<ArgumentException>(() => signed.SetValue(100)).Message);
        Assert.Equal(5, full.GetDisplayValue());
    }

    [Fact]
    public void A_held_key_repeats_ever_faster_until_it_is_released_or_hidden()
    {
        var dial = Show(new InputValueScript());
        var plus = Key(dial, "plus");
        World.Pointer.Press(Middle(plus));
        Ticks(60);
        Assert.Equal(1, dial.GetDisplayValue());
        Ticks(2);
        Assert.Equal(2, dial.GetDisplayValue());
        Ticks(60 * 6);
        var slow = dial.GetDisplayValue();
        Ticks(20);
        Assert.Equal(slow + 20, dial.GetDisplayValue());
        dial.IsActive = false;
        dial.IsActive = true;
        Ticks(100);
        Assert.Equal(slow + 20, dial.GetDisplayValue());
    }

    void IValueInputListener.OnValue(int value) => Log.Add($"{value}");

    void IValueInputListener.OnSwiped() => Log.Add("swiped");

    void IValueInputListener.OnPlus() => Log.Add("plus");

    void IValueInputListener.OnMinus() => Log.Add("minus");

    private static float Filled(ValueDial dial) => dial.Object.FindAll<Ring>()[1].Sweep;

    private static ClickResolver Key(ValueDial dial, string icon) => dial.Object.FindAll<ClickResolver>().Single(key => key.Icon == icon);

    private T Show<T>(T dial) where T : ValueDial
    {
        dial.Position = (400, 250);
        Place(dial);
        return dial;
    }

    private void Turn(ValueDial dial, float degrees)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        ClickAt(Middle(dial) + (100 * sin, -100 * cos));
    }
}
