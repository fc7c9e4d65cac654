using System.Text.Json;

namespace Merovane.App;

/// <summary>The addresses that the program uses, from the file beside it. What has no address is not offered.</summary>
public sealed record AppSettings
{
    public string WebSite { get; init; } = "";

    /// <summary>Begins with "mailto:".</summary>
    public string SupportMail { get; init; } = "";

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
            return JsonSerializer.Deserialize<AppSettings>(File.ReadAllBytes(file)) ?? new();
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or JsonException)
        {
            AppLog.Error($"{file}: {failure.Message}");
            return new();
        }
    }
}
