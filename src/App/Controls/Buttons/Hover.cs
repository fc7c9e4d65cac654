namespace Merovane.App;

/// <summary>How every control answers the pointer: softly when it comes and goes, at once when it presses.</summary>
public static class Hover
{
    private const float Duration = 0.1f;

    /// <summary>The seconds that the look of a control takes from one state to another.</summary>
    public static float DurationTo(ButtonState state, ButtonState before) =>
        state is ButtonState.Normal or ButtonState.Hovered && before != state && before != ButtonState.Disabled ? Duration : 0;

    public static void Tint(Renderer ground, Color color, ButtonState state, ButtonState before) =>
        ground.TintTo(color, DurationTo(state, before)).Play();
}
