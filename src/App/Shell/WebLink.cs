namespace Merovane.App;

/// <summary>Opens addresses outside the program, and only those that a browser or a mail program is meant for.</summary>
public static class WebLink
{
    public static bool IsUsable(string? address) => Parse(address) is not null;

    /// <summary>Opens a web or mail address; anything else is left alone.</summary>
    public static void Open(string? address)
    {
        if (Parse(address) is { } link && !World.Current.Service<IPlatform>().OpenLink(link))
            AppLog.Error($"Cannot open {link}");
    }

    private static Uri? Parse(string? address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var link) && link.Scheme is "https" or "mailto" ? link : null;
}
