using System.Net.NetworkInformation;

namespace Merovane.App;

/// <summary>Tells whether the internet can be reached. What does not answer is taken as an answer, never as an error.</summary>
public sealed class ConnectivityChecker : Singleton<ConnectivityChecker>
{
    private const int PayloadSize = 32;

    public IReadOnlyList<string> ConnectivityTestHosts { get; init; } = ["1.1.1.1", "8.8.8.8", "9.9.9.9"];

    public IReadOnlyList<string> ConnectivityTestUrls { get; init; } = ["https://www.wikipedia.org", "https://www.debian.org", "https://www.python.org"];

    /// <summary>Milliseconds for each of them.</summary>
    public int ConnectivityTestTimeout { get; init; } = 3000;

    public async Task<bool> CheckInternetConnectionAsync() => await PingAnyHostAsync() || await HttpGetAnyUrlAsync();

    public Task<bool> PingAnyHostAsync() => AnyAsync("Ping", ConnectivityTestHosts, PingAsync);

    public Task<bool> HttpGetAnyUrlAsync() => AnyAsync("HTTP check", ConnectivityTestUrls, CheckUrlReachableAsync);

    public async Task<bool> CheckUrlReachableAsync(string url)
    {
        try
        {
            using var client = new HttpClient(new HttpClientHandler { AllowAutoRedirect = false }) { Timeout = TimeSpan.FromMilliseconds(ConnectivityTestTimeout) };
            using var response = await client.GetAsync(url, HttpCompletionOption.ResponseHeadersRead);
            return response.IsSuccessStatusCode;
        }
        catch (Exception failure)
        {
            AppLog.Warning($"URL check failed for {url}: {failure.Message}");
            return false;
        }
    }

    private static async Task<bool> AnyAsync(string check, IEnumerable<string> endpoints, Func<string, Task<bool>> answers)
    {
        foreach (var endpoint in endpoints)
            if (await answers(endpoint))
            {
                AppLog.Info($"{check} successful to {endpoint}");
                return true;
            }
        return false;
    }

    private async Task<bool> PingAsync(string host)
    {
        try
        {
            using var ping = new Ping();
            var payload = new byte[PayloadSize];
            Random.Shared.NextBytes(payload);
            PingReply reply;
            try
            {
                reply = await SendAsync(payload);
            }
            catch (PlatformNotSupportedException)
            {
                // On Linux only programs with special rights may choose what they send.
                reply = await SendAsync([]);
            }
            return reply.Status == IPStatus.Success;

            Task<PingReply> SendAsync(byte[] content) => ping.SendPingAsync(host, ConnectivityTestTimeout, content, new PingOptions(64, true));
        }
        catch (Exception failure)
        {
            AppLog.Warning($"Ping to {host} failed: {failure.Message}");
            return false;
        }
    }
}
