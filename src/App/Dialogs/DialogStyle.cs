namespace Merovane.App;

/// <summary>How wide a dialog is and how its buttons look. What a style leaves open is as in a question.</summary>
public sealed record DialogStyle
{
    /// <summary>A question: Cancel is only a word.</summary>
    public static readonly DialogStyle Confirm = new();

    public static readonly DialogStyle Tutorial = new()
    {
        RectLeftRight = 300,
        ButtonPanelPadding = new(0, 20, 0, 0),
        ButtonsAlignment = HorizontalAlign.Center,
        NegativeColorButton = Palette.DialogButtonOutline,
    };

    public static readonly DialogStyle Matrix = Tutorial with
    {
        RectLeftRight = 350,
        ButtonPanelPadding = new(200, 15, 200, 0),
    };

    public static readonly DialogStyle Explanation = Tutorial with { ButtonPanelPadding = new(200, 0, 200, 0) };

    /// <summary>The free room on either side of the dialog.</summary>
    public float RectLeftRight { get; init; } = 360;

    public Padding ButtonPanelPadding { get; init; } = new(200, 48, 0, 0);

    public HorizontalAlign ButtonsAlignment { get; init; } = HorizontalAlign.Right;

    /// <summary>The outline of Cancel.</summary>
    public Color NegativeColorButton { get; init; } = Color.Transparent;

    /// <summary>The outline of OK.</summary>
    public Color PositiveColorButton { get; init; } = Palette.DialogButtonOutline;
}
