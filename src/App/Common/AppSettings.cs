using System.Text.Json;

namespace Merovane.App;

/// <summary>The addresses that the program uses, from the file beside it. What has no address is not offered.</summary>
public sealed record AppSettings
{
    public string WebSite { get; init; } = "";

    /// <summary>A mail address, with "mailto:" before it or without.</summary>
    public string SupportMail { get; init; } = "";

    /// <summary>The beginning of two addresses, which end in "Java" and "Python".</summary>
    public string CodeRepository { get; init; } = "";

    public string ReviewPage { get; init; } = "";

    /// <summary>Answers with one JSON object of texts by key.</summary>
    public string RemoteConfiguration { get; init; } = "";

    /// <summary>Offers the far-eastern fonts, in place of those that ship with the program.</summary>
    public string Fonts { get; init; } = "";

    /// <summary>Reads the file; without one, or with a broken one, no address is known.</summary>
    public static AppSettings Load(string file)
    {
        try
        {
            // Read by hand, because a serializer would delay the first picture.
            using var settings = JsonDocument.Parse(File.ReadAllText(file));
            return new AppSettings
            {
                WebSite = Address(nameof(WebSite)),
                SupportMail = Address(nameof(SupportMail)),
                CodeRepository = Address(nameof(CodeRepository)),
                ReviewPage = Address(nameof(ReviewPage)),
                RemoteConfiguration = Address(nameof(RemoteConfiguration)),
                Fonts = Address(nameof(Fonts)),
            };

            string Address(string name) => settings.RootElement.TryGetProperty(name, out var value) ? value.ToString() : "";
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or JsonException or InvalidOperationException)
        {
            AppLog.Error($"{file}: {failure.Message}");
            return new();
        }
    }
}
