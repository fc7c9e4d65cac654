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
        IconLineWidth = 6,
        KeepsTextSize = true,
    };

    /// <summary>An icon above its label, with a ground only under the pointer.</summary>
    public static readonly ButtonStyle Secondary = new(TextRoles.SmallLabel)
    {
        Fill = Color.Transparent,
        OffFill = Color.Transparent,
        IconPlace = IconPlace.AboveLabel,
    };

    /// <summary>Nothing of its own: what lies under it can be clicked.</summary>
    public static readonly ButtonStyle Unseen = new(TextRoles.Button) { Fill = Color.Transparent, HoverFill = Color.Transparent, PressedFill = Color.Transparent };

    /// <summary>A label on a card.</summary>
    public static readonly ButtonStyle Action = new(TextRoles.Button) { Radius = 16, Lip = Shadows.Lip };

    /// <summary>A small button beside the filled one of the dock.</summary>
    public static readonly ButtonStyle Side = Action with { Fill = Palette.Shelf, Lip = null, IconPlace = IconPlace.BeforeLabel, IconSize = 30 };

    /// <summary>A tag that can be clicked.</summary>
    public static readonly ButtonStyle Context = Action with { Radius = float.MaxValue, Content = Palette.Label, IconSize = 30 };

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
        OffFill = Palette.ShelfOff,
        OffContent = Palette.KeyOff,
        IconShare = 0.525f,
        IconLineWidth = 6,
    };

    /// <summary>What is pushed along a slider or a dial.</summary>
    public static readonly ButtonStyle Handle = new(TextRoles.Button) { OffFill = Palette.Shelf };

    /// <summary>An icon and a label on a shelf, one of several below each other.</summary>
    public static readonly ButtonStyle Entry = new(TextRoles.Button with { Size = 21, Align = HorizontalAlign.Left })
    {
        Radius = 18,
        Fill = Palette.Shelf,
        OffFill = Palette.ShelfOff,
        IconSize = 36,
        IconPlace = IconPlace.AtEdge,
    };

    /// <summary>A small icon on a dark note.</summary>
    public static readonly ButtonStyle OnInk = new(TextRoles.SmallLabel)
    {
        Radius = 12,
        Fill = Color.Transparent,
        HoverFill = Palette.Paper.Faded(0.15f),
        PressedFill = Palette.Paper.Faded(0.3f),
        Content = Palette.Paper,
        ActiveContent = Palette.Paper,
        IconSize = 20,
        IconLineWidth = 8,
    };

    /// <summary>A dark note that is a button itself.</summary>
    public static readonly ButtonStyle Note = OnInk with
    {
        Text = TextRoles.Note,
        Radius = 18,
        Fill = Palette.Ink,
        HoverFill = Color.Lerp(Palette.Ink, Palette.Paper, 0.15f),
        PressedFill = Color.Lerp(Palette.Ink, Palette.Paper, 0.3f),
        IconSize = 30,
        IconLineWidth = 6,
        IconPlace = IconPlace.AtEdge,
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

    /// <summary>The colour of an icon that differs from its label.</summary>
    public Color? IconContent { get; init; }

    public float IconSize { get; init; } = 40;

    /// <summary>The icon's share of the button's height, for buttons that come in several sizes.</summary>
    public float? IconShare { get; init; }

    public float? IconLineWidth { get; init; }

    public IconPlace IconPlace { get; init; }

    /// <summary>Rather than set a long label smaller, the button leaves out the icon beside it.</summary>
    public bool KeepsTextSize { get; init; }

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
