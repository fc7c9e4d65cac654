namespace Merovane.App;

/// <summary>A tab at the left edge of a dialog's view, tucked under it.</summary>
public sealed class PanelDialogButton : Button
{
    public const float Width = 146;
    public const float Height = 104;

    private const float Hidden = 30;
    private const float TextLeft = 32;

    private readonly Shape buttonImage = new() { Size = (Width + Hidden, Height), Radius = 20 };
    private readonly Shape selectedStatusImage = new() { Position = (12, 23), Size = (7, 58), Radius = 3.5f, Color = Palette.Ink, IsActive = false };
    private readonly Label text = new() { Position = (TextLeft, 0), Size = (Width - TextLeft - 6, Height) };

    public PanelDialogButton()
    {
        Size = (Width, Height);
        Object.AddAll([buttonImage, selectedStatusImage, text]);
        IsSelected = false;
    }

    public Color Color { get; set => buttonImage.Color = field = value; }

    public string Text { get => text.Text; set => text.Text = value; }

    /// <summary>Marks the tab whose page is shown.</summary>
    public bool IsSelected
    {
        set
        {
            selectedStatusImage.IsActive = value;
            text.Style = TextRoles.TabLabel with { IsBold = value };
        }
    }

    protected override void OnStateChanged(ButtonState before) => Hover.Tint(buttonImage, State switch
    {
        ButtonState.Hovered => Color.Lerp(Color, Palette.Paper, 0.35f),
        ButtonState.Pressed => Color.Lerp(Color, Palette.Shade, 0.15f),
        _ => Color,
    }, State, before);
}
