namespace Merovane.App;

/// <summary>The line that says how far the loading of a font has come. Only a failure has a colour of its own.</summary>
public sealed class FontAssetLoaderDialogMessage : Component
{
    private static readonly Color ErrorColor = Color.FromHex("#B45959");

    private readonly Label statusLabel = new() { Style = TextRoles.DialogText with { Align = HorizontalAlign.Center, VerticalAlign = VerticalAlign.Middle }, Color = Palette.Label };

    public FontAssetLoaderDialogMessage() => Object.Attach(statusLabel);

    public enum Status
    {
        Preparing,

        /// <summary>Takes the percent.</summary>
        Progress,
        Fail,
        Interrupted,
        Success,
    }

    public void SetStatus(Status status, params object?[] arguments)
    {
        statusLabel.Text = TextLookup.FormatPlain(KeyOf(status), arguments);
        statusLabel.Color = status == Status.Fail ? ErrorColor : Palette.Label;
    }

    private static string KeyOf(Status status) => status switch
    {
        Status.Preparing => "font_loader_preparing",
        Status.Progress => "font_loader_progress",
        Status.Fail => "font_loader_fail",
        Status.Interrupted => "font_loader_interrupted",
        Status.Success => "font_loader_success",
        _ => throw new ArgumentOutOfRangeException(nameof(status), status, null),
    };
}
