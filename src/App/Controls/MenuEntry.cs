namespace Merovane.App;

/// <summary>An entry of a menu over the stage: an icon on its own field, and what a click does in words.</summary>
public sealed class MenuEntry : Button
{
    private const float Margin = 12;
    private const float IconSize = 38;
    private const float TextGap = 20;
    private const float PressDepth = 3;

    private readonly Shape ground = new() { Radius = 20 };
    private readonly ButtonColorChanger pulse = new() { Radius = 20, IsActive = false };
    private readonly Shape field = new() { Radius = 14, Position = (Margin, Margin) };
    private readonly Picture icon = new() { Tint = Palette.Blue, Size = (IconSize, IconSize) };
    private readonly Label label = new() { Color = Palette.MenuText };

    public MenuEntry()
    {
        Object.Add(ground);
        ground.Object.AddAll([pulse, field, icon, label]);
        OnStateChanged(State);
    }

    /// <summary>The name of the icon among the program's pictures.</summary>
    public required string Icon { init => icon.Source = $"Icons/{value}"; }

    public required string TextKey { get; init; }

    public required TextStyle TextStyle { init => label.Style = value with { MaxLines = 2, MinSize = 20 }; }

    public required Action Callback { get; init; }

    /// <summary>Whether the entry draws the eye to itself when it appears.</summary>
    public bool Pulses { set => pulse.IsActive = value; }

    /// <summary>Puts the caption into the language of the moment.</summary>
    public void LoadName() => label.Text = TextLookup.Get(TextKey);

    protected override void OnCreate()
    {
        var fieldSize = Size.Y - 2 * Margin;
        ground.Size = pulse.Size = Size;
        field.Size = (fieldSize, fieldSize);
        icon.Position = (Margin + (fieldSize - IconSize) / 2, (Size.Y - IconSize) / 2);
        label.Position = (Margin + fieldSize + TextGap, 0);
        label.Size = (Size.X - label.Position.X - Margin, Size.Y);
    }

    protected override void OnEnable() => LoadName();

    protected override void OnClick()
    {
        base.OnClick();
        Callback();
    }

    protected override void OnStateChanged(ButtonState before)
    {
        var isPressed = State == ButtonState.Pressed;
        ground.Position = (0, isPressed ? PressDepth : 0);
        ground.Shadow = isPressed ? null : Shadows.MenuLip;
        Hover.Tint(ground, isPressed ? Palette.Pressed : State == ButtonState.Hovered ? Palette.Hover : Palette.Paper, State, before);
        Hover.Tint(field, State == ButtonState.Hovered ? Palette.Paper : Palette.Shelf, State, before);
    }
}
