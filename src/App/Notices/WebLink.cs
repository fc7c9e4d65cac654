namespace Merovane.App;

/// <summary>Opens addresses outside the program, and only those that a browser or a mail program is meant for.</summary>
public static class WebLink
{
    public static bool IsUsable(string? address) => Parse(address) is not null;

    /// <summary>A usable address as a browser takes it, in one line: what a learner copies and pastes may not hide a command behind a line break.</summary>
    public static string? Clean(string? address) => Parse(address)?.AbsoluteUri;

    /// <summary>Opens a web or mail address, or tells the learner that this was not possible; anything else is left alone.</summary>
    public static void Open(string? address)
    {
        if (Parse(address) is not { } link || World.Current.Service<IPlatform>().OpenLink(link))
            return;
        AppLog.Error($"Cannot open {link}");
        AppMessage.Instance.ShowError(TextLookup.FormatPlain("link_not_opened", link));
    }

    private static Uri? Parse(string? address) =>
        Uri.TryCreate(IsBareMail(address) ? $"mailto:{address}" : address, UriKind.Absolute, out var link) && link.Scheme is "https" or "mailto" ? link : null;

    private static bool IsBareMail(string? address) => address is not null && address.Contains('@') && !address.Contains(':');
}
