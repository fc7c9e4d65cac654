namespace Merovane.App;

/// <summary>The fixed colours of the interface.</summary>
public static class AppColors
{
    public static readonly Color DialogText = Color.FromHex("#2E2E2E");
    public static readonly Color SystemText = Color.FromHex("#494646");
    public static readonly Color ResourceText = Color.FromHex("#323232");
    public static readonly Color ButtonLabelEnabled = Color.FromHex("#4E4D4D");
    public static readonly Color ButtonLabelDisabled = Color.FromHex("#989898");
    public static readonly Color GameMenuItemText = Color.FromHex("#393939");
    public static readonly Color Transparent = Color.Transparent;
    public static readonly Color DialogButton = Color.FromHex("#848484");
    public static readonly Color DialogButtonText = Color.FromHex("#0049AD");
    public static readonly Color TitleText = Color.FromHex("#20639B");
    public static readonly Color CodeNoteStripe = Color.FromHex("#5AB6D6");
    public static readonly Color CodeSectionTitleBackground = Color.FromHex("#C8C8C8");
    public static readonly Color ArrayElementText = Color.FromHex("#565656");
}
