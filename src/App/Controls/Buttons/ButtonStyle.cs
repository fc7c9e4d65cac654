namespace Merovane.App;

/// <summary>How one kind of button looks in each of its states.</summary>
public sealed record ButtonStyle(TextStyle Text)
{
    /// <summary>An icon on a card of its own.</summary>
    public static readonly ButtonStyle Icon = new(TextRoles.SmallLabel)
    {
        Radius = 18,
        Lip = Shadows.Lip,
        Content = Palette.Label,
        ActiveContent = Palette.Blue,
    };

    /// <summary>The one filled button of a screen.</summary>
    public static readonly ButtonStyle Primary = new(TextRoles.PrimaryButton)
    {
        Lip = Shadows.BlueLip,
        Fill = Palette.Blue,
        HoverFill = Palette.BlueHover,
        PressedFill = Palette.BluePressed,
        OffFill = Palette.BlueOff,
        Content = Palette.Paper,
        ActiveContent = Palette.Paper,
        IconSize = 34,
    };

    /// <summary>An icon above its label, with a ground only under the pointer.</summary>
    public static readonly ButtonStyle Secondary = new(TextRoles.SmallLabel)
    {
        Fill = Color.Transparent,
        OffFill = Color.Transparent,
        IsIconAbove = true,
    };

    /// <summary>A label on a card.</summary>
    public static readonly ButtonStyle Action = new(TextRoles.Button) { Radius = 16, Lip = Shadows.Lip };

    public static readonly ButtonStyle DialogOk = new(TextRoles.Button)
    {
        Radius = float.MaxValue,
        HoverFill = Palette.DialogHover,
        OffFill = Color.Transparent,
        Outline = Palette.DialogButtonOutline,
        Content = Palette.DialogButtonText,
        ActiveContent = Palette.DialogButtonText,
    };

    public static readonly ButtonStyle DialogCancel = DialogOk with { Fill = Color.Transparent, Outline = Color.Transparent };

    /// <summary>A round key of a dial.</summary>
    public static readonly ButtonStyle Key = new(TextRoles.Button)
    {
        Radius = float.MaxValue,
        Fill = Palette.Shelf,
        OffFill = Palette.Shelf.Faded(0.5f),
        OffContent = Palette.Off.Faded(0.7f),
        IconSize = 34,
    };

    public float Radius { get; init; } = 20;

    /// <summary>What a raised button stands on; it sinks into it when it is pressed.</summary>
    public Shadow? Lip { get; init; }

    public Color Fill { get; init; } = Palette.Paper;
    public Color HoverFill { get; init; } = Palette.Hover;
    public Color PressedFill { get; init; } = Palette.Pressed;
    public Color OffFill { get; init; } = Palette.Paper.Faded(0.5f);
    public Color Outline { get; init; } = Color.Transparent;

    /// <summary>The colour of icon and label.</summary>
    public Color Content { get; init; } = Palette.ButtonText;

    /// <summary>The same under the pointer.</summary>
    public Color ActiveContent { get; init; } = Palette.ButtonText;

    public Color OffContent { get; init; } = Palette.Off;

    public float IconSize { get; init; } = 40;

    public bool IsIconAbove { get; init; }

    public Color FillIn(ButtonState state) => Pick(state, Fill, HoverFill, PressedFill, OffFill);

    public Color ContentIn(ButtonState state) => Pick(state, Content, ActiveContent, ActiveContent, OffContent);

    private static Color Pick(ButtonState state, Color normal, Color hovered, Color pressed, Color disabled) => state switch
    {
        ButtonState.Hovered => hovered,
        ButtonState.Pressed => pressed,
        ButtonState.Disabled => disabled,
        _ => normal,
    };
}
