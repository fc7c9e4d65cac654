using System.Security.Cryptography;
using System.Text.Json;

namespace Merovane.App;

/// <summary>
/// Where the fonts on demand come from: the folder that ships with the program, or an address.
/// A downloaded font is kept and used only if it is exactly the one that the catalogue in that folder describes.
/// </summary>
/// <param name="address">An address of fonts; without one they come from the folder.</param>
public sealed class FontSource(string shippedFolder, string address, string downloadFolder)
{
    private const int ChunkSize = 64 * 1024;

    private readonly string folder = address == "" ? shippedFolder : downloadFolder;
    private Dictionary<string, Entry> catalogue = [];

    /// <summary>Reads what the address should offer.</summary>
    public Task InitializeAsync() => address == "" ? Task.CompletedTask : Task.Run(() =>
    {
        using var file = JsonDocument.Parse(File.ReadAllBytes(Path.Combine(shippedFolder, "catalogue.json")));
        catalogue = file.RootElement.EnumerateObject().ToDictionary(
            font => font.Name, font => new Entry(font.Value.GetProperty("size").GetInt64(), font.Value.GetProperty("sha256").GetString()!));
    });

    /// <summary>How many bytes have to be downloaded before the font can be loaded.</summary>
    public Task<long> GetDownloadSizeAsync(string key) => !catalogue.TryGetValue(key, out var entry)
        ? Task.FromResult(0L)
        : Task.Run(() => IsKept(key, entry) ? 0 : entry.Size);

    public Task DownloadAsync(string key, Action<float> progress, CancellationToken cancellation) =>
        Task.Run(() => FetchAsync(key, catalogue[key], progress, cancellation), cancellation);

    /// <summary>Opens a font that is on this machine. It takes less than a picture, so that a start in its language shows no gaps.</summary>
    public Task<FontFace> LoadAsync(string key)
    {
        var font = FontFace.FromFile(FileOf(key));
        font.Load();
        return Task.FromResult(font);
    }

    private string FileOf(string key) => Path.Combine(folder, key + ".ttf");

    private bool IsKept(string key, Entry entry)
    {
        if (!File.Exists(FileOf(key)))
            return false;
        using var file = File.OpenRead(FileOf(key));
        return Convert.ToHexStringLower(SHA256.HashData(file)) == entry.Sha256;
    }

    private async Task FetchAsync(string key, Entry entry, Action<float> progress, CancellationToken cancellation)
    {
        // Whoever quits meanwhile leaves no half of it behind.
        using var font = new MemoryStream();
        await CopyAsync(AddressOf(key), font, entry, progress, cancellation);
        Directory.CreateDirectory(folder);
        File.WriteAllBytes(FileOf(key), font.ToArray());
    }

    private Uri AddressOf(string key)
    {
        var place = new Uri($"{address.TrimEnd('/')}/{Uri.EscapeDataString(key)}.ttf");
        return place.Scheme == Uri.UriSchemeHttps || place.IsLoopback ? place
            : throw new InvalidOperationException($"Fonts come only from https addresses, not from {address}");
    }

    private static async Task CopyAsync(Uri from, Stream to, Entry entry, Action<float> progress, CancellationToken cancellation)
    {
        // A learner who waits too long for an answer cancels.
        using var client = new HttpClient { Timeout = Timeout.InfiniteTimeSpan };
        using var answer = await client.GetAsync(from, HttpCompletionOption.ResponseHeadersRead, cancellation);
        await using var content = await answer.EnsureSuccessStatusCode().Content.ReadAsStreamAsync(cancellation);
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        var chunk = new byte[ChunkSize];
        long received = 0;
        for (int count; received <= entry.Size && (count = await content.ReadAsync(chunk, cancellation)) > 0;)
        {
            hash.AppendData(chunk, 0, count);
            await to.WriteAsync(chunk.AsMemory(0, count), cancellation);
            received += count;
            progress(MathF.Min(1, (float)received / entry.Size));
        }
        if (Convert.ToHexStringLower(hash.GetHashAndReset()) != entry.Sha256)
            throw new InvalidDataException($"{from} is not the font that it should be");
    }

    private sealed record Entry(long Size, string Sha256);
}
