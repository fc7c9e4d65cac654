using System.Text.Json;

namespace Merovane.App;

/// <summary>Asks once for the news that the program's makers offer: notices and the addresses for contact.</summary>
public sealed class RemoteConfigsManager : Singleton<RemoteConfigsManager>
{
    private string? email;
    private string? webSite;

    /// <summary>Raised when new values have arrived.</summary>
    public event Action? RemoteConfigEvent;

    private static AppSettings Settings => World.Current.Service<AppSettings>();

    public string GetEmail() => email ?? Settings.SupportMail;

    public string GetWebSite() => webSite ?? Settings.WebSite;

    public void ApplyRemoteConfig(IReadOnlyDictionary<string, string> configuration)
    {
        RemoteNotices.ApplyNoticeRules(configuration);
        email = GetLink(configuration, "toc_email_android");
        webSite = GetLink(configuration, "web_site");
        RemoteConfigEvent?.Invoke();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        var address = Settings.RemoteConfiguration;
        if (WebLink.IsUsable(address))
            World.Current.InBackground(() => Fetch(address), configuration =>
            {
                if (configuration is not null && !IsDestroyed)
                    ApplyRemoteConfig(configuration);
            });
    }

    private static string? GetLink(IReadOnlyDictionary<string, string> configuration, string key) =>
        configuration.TryGetValue(key, out var link) ? WebLink.Clean(link) : null;

    /// <summary>The texts by key that an answer holds. An entry that is none, or a broken one, costs only itself.</summary>
    public static Dictionary<string, string> ReadTexts(byte[] answer)
    {
        // A stream may begin with the mark that some editors write, bytes may not.
        using var content = JsonDocument.Parse(new MemoryStream(answer));
        var texts = new Dictionary<string, string>();
        foreach (var entry in content.RootElement.EnumerateObject())
            try
            {
                if (entry.Value.GetString() is { } text)
                    texts[entry.Name] = text;
            }
            catch (InvalidOperationException failure)
            {
                AppLog.Error($"Skipped an entry of the news: {failure.Message}");
            }
        return texts;
    }

    /// <summary>Without an answer, or with one that makes no sense, the program stays as it is.</summary>
    private static Dictionary<string, string>? Fetch(string address)
    {
        try
        {
            using var client = new HttpClient { Timeout = TimeSpan.FromSeconds(20), MaxResponseContentBufferSize = 1 << 20 };
            return ReadTexts(client.GetByteArrayAsync(address).GetAwaiter().GetResult());
        }
        catch (Exception failure)
        {
            AppLog.Error($"No news this time: {failure.Message}");
            return null;
        }
    }
}
