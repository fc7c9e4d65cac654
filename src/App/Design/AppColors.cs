namespace Merovane.App;

/// <summary>The fixed colours of the interface by their use.</summary>
public static class AppColors
{
    public static readonly Color DialogText = Palette.Ink;
    public static readonly Color SystemText = Palette.Label;
    public static readonly Color GameMenuItemText = Color.FromHex("#393939");
    public static readonly Color Transparent = Color.Transparent;
    public static readonly Color DialogButtonText = Palette.DialogButtonText;
    public static readonly Color TitleText = Palette.Blue;
    public static readonly Color CodeNoteStripe = Color.FromHex("#5AB6D6");
    public static readonly Color CodeSectionTitleBackground = Color.FromHex("#C8C8C8");
}
