namespace Merovane.App.Tests;

public sealed class ButtonTests : ControlTest
{
    private readonly NextButton next = new() { Size = (168, 80) };

    public ButtonTests() => Place(next);

    [Fact]
    public void The_look_follows_the_pointer()
    {
        World.Pointer.Move(Middle(next));
        Assert.Equal(ButtonState.Hovered, next.State);
        World.Pointer.Press(Middle(next));
        Assert.Equal(ButtonState.Pressed, next.State);
        World.Pointer.Move((500, 500));
        Assert.Equal(ButtonState.Hovered, next.State);
        World.Pointer.Release((500, 500));
        Assert.Equal(ButtonState.Normal, next.State);
    }

    [Fact]
    public void A_new_style_shows_its_colour_though_the_pointer_has_only_just_left()
    {
        World.Pointer.Move(Middle(next));
        Ticks(10);
        World.Pointer.Move((500, 500));
        next.Style = ButtonStyle.Secondary;
        Ticks(10);
        Assert.Equal(ButtonStyle.Secondary.Fill, next.Ground.Color);
    }

    [Fact]
    public void Only_an_enabled_button_is_clicked()
    {
        next.Clicked += Note("click");
        Click(next);
        next.Disable();
        Click(next);
        Assert.False(next.IsEnabled());
        next.Enable();
        Click(next);
        Assert.Equal(["click", "click"], Log);
    }

    [Fact]
    public void A_button_that_waits_for_a_step_keeps_its_look()
    {
        next.Allow(true, isWaiting: true);
        Assert.Equal(ButtonState.Normal, next.State);
        next.Disable();
        next.Allow(true, isWaiting: true);
        Assert.Equal(ButtonState.Disabled, next.State);
    }

    [Theory]
    [InlineData(true, ButtonState.Normal)]
    [InlineData(false, ButtonState.Disabled)]
    public void A_button_hidden_under_the_pointer_comes_back_without_it(bool isPossible, ButtonState state)
    {
        World.Pointer.Press(Middle(next));
        next.IsInteractable = isPossible;
        next.IsActive = false;
        World.Pointer.Release(Middle(next));
        next.IsActive = true;
        Assert.Equal(state, next.State);
    }

    [Fact]
    public void A_caption_is_a_text_of_the_program_until_somebody_gives_another()
    {
        Assert.Equal(TextLookup.Get("button_next"), next.Caption);
        next.Caption = "Insert";
        next.IsActive = false;
        next.IsActive = true;
        Assert.Equal("Insert", next.Caption);
    }
}
