using System.Security.Cryptography;
using System.Text.Json;

namespace Merovane.App.Tests;

public sealed class FontLoadingTests : StageTest, IAssetLoadingReporter
{
    private const string Key = "NotoSansKR-Regular SDF";

    private static readonly byte[] Font = File.ReadAllBytes(Path.Combine(FontFolder, "Marks-Regular SDF.ttf"));

    private readonly TemporaryFolder shipped = new();
    private readonly TemporaryFolder downloads = new();
    private readonly FontLibrary fonts = new(FontFolder);
    private readonly List<float> downloaded = [];

    public FontLoadingTests()
    {
        World.Provide(fonts);
        shipped.Write("catalogue.json", $$"""{ "{{Key}}": { "size": {{Font.Length}}, "sha256": "{{Convert.ToHexStringLower(SHA256.HashData(Font))}}" } }""");
    }

    public override void Dispose()
    {
        base.Dispose();
        shipped.Dispose();
        downloads.Dispose();
    }

    [Fact]
    public void A_shipped_font_is_loaded_without_an_address()
    {
        var service = Serve("", Path.Combine(FontFolder, "OnDemand"));
        var loaded = Load(service)!;
        Assert.Equal(Key, loaded.Name);
        Assert.Equal([loaded], fonts.Fallbacks);
        Assert.Equal(["cached"], Log);

        FallbackFontRegistry.RemoveByMarker("");
        Assert.NotEmpty(fonts.Fallbacks);
        FallbackFontRegistry.RemoveByMarker("notosanskr");
        Assert.Empty(fonts.Fallbacks);
    }

    [Fact]
    public void A_font_is_downloaded_once_while_its_progress_is_told()
    {
        var half = new TaskCompletionSource();
        using var server = new WebServer(async stream =>
        {
            await stream.WriteAsync(WebServer.Head(Font.Length));
            await stream.WriteAsync(Font.AsMemory(0, Font.Length / 2));
            await half.Task;
            await stream.WriteAsync(Font.AsMemory(Font.Length / 2));
        });
        var service = Serve(server.Address);
        var load = service.LoadFontAsync(Key, this);
        World.TickUntil(() => downloaded.LastOrDefault() > 0);
        Assert.Equal(0.5f, downloaded[^1], 0.01f);
        Assert.True(service.IsLoading);
        Assert.Null(Load(service));
        Assert.Empty(Directory.GetFiles(downloads.Path));

        half.SetResult();
        Assert.True(World.Await(load)!.Has('✓'));
        Assert.Equal(["GET /fonts/NotoSansKR-Regular%20SDF.ttf HTTP/1.1"], server.Requests);
        Assert.Empty(Log);

        Assert.NotNull(Load(Serve(server.Address)));
        Assert.Single(server.Requests);
        Assert.Equal(["cached"], Log);

        // What was kept may be broken by now, or an older font than the catalogue describes.
        downloads.Write(Key + ".ttf", "");
        Assert.NotNull(Load(Serve(server.Address)));
        Assert.Equal(2, server.Requests.Count);
    }

    public static TheoryData<string, byte[]> BadAnswers => new()
    {
        { "broken off in the middle", [.. WebServer.Head(Font.Length), .. Font[..500]] },
        { "another file", [.. WebServer.Head(Font.Length), .. new byte[Font.Length]] },
        { "too short", [.. WebServer.Head(10), .. Font[..10]] },
        { "endless", [.. WebServer.Head(long.MaxValue), .. Font, .. Font] },
        { "not there", "HTTP/1.1 404 Not Found\r\nContent-Length: 0\r\n\r\n"u8.ToArray() },
        { "no web server", "hello"u8.ToArray() },
    };

    [Theory]
    [MemberData(nameof(BadAnswers))]
    public void What_is_not_the_font_is_refused_and_leaves_nothing_behind(string name, byte[] answer)
    {
        using var server = new WebServer(stream => stream.WriteAsync(answer).AsTask());
        var service = Serve(server.Address);
        AssertFails("Failed to download font bundle", service, name);
        Assert.Empty(Directory.GetFiles(downloads.Path));
        Assert.Empty(fonts.Fallbacks);
        Assert.False(service.IsLoading);
    }

    [Fact]
    public void A_server_without_an_answer_keeps_the_learner_waiting_only_until_he_cancels()
    {
        using var server = new WebServer(_ => new TaskCompletionSource().Task);
        var service = Serve(server.Address);
        var load = service.LoadFontAsync(Key, this);
        World.TickUntil(() => server.Requests.Count > 0);
        Ticks(10);
        Assert.False(load.IsCompleted);

        service.CancelLoading();
        Assert.ThrowsAny<OperationCanceledException>(() => World.Await(load));
        Assert.False(service.IsLoading);
        service.CancelLoading();
    }

    [Fact]
    public void Fonts_come_from_nowhere_unsafe_and_a_broken_one_is_an_error()
    {
        AssertFails("Failed to download font bundle", Serve("http://example.org/fonts"));
        shipped.Write(Key + ".ttf", "no font");
        AssertFails("Failed to load font asset", Serve(""));
        AssertFails("Failed to load font asset", Serve("", downloads.Path));
        Assert.Empty(fonts.Fallbacks);
    }

    [Fact]
    public void The_catalogue_describes_the_fonts_that_ship_with_the_program()
    {
        var folder = Path.Combine(FontFolder, "OnDemand");
        using var catalogue = JsonDocument.Parse(File.ReadAllText(Path.Combine(folder, "catalogue.json")));
        foreach (var key in Enum.GetValues<FontAssetKey>().Select(FontKeyStrings.ValueOf))
        {
            var file = File.ReadAllBytes(Path.Combine(folder, key + ".ttf"));
            var entry = catalogue.RootElement.GetProperty(key);
            Assert.Equal(file.Length, entry.GetProperty("size").GetInt64());
            Assert.Equal(Convert.ToHexStringLower(SHA256.HashData(file)), entry.GetProperty("sha256").GetString());
        }
    }

    Task IAssetLoadingReporter.ReportInitializationProgressAsync(CancellationToken cancellation, float progress) => World.Delay(0, cancellation);

    Task IAssetLoadingReporter.ReportLoadProgressAsync(CancellationToken cancellation, float progress) => World.Delay(0, cancellation);

    Task IAssetLoadingReporter.ReportDownloadProgressAsync(CancellationToken cancellation, float progress)
    {
        downloaded.Add(progress);
        return World.Delay(0.05f, cancellation);
    }

    Task IAssetLoadingReporter.ReportCachedAsync(CancellationToken cancellation)
    {
        Log.Add("cached");
        return Task.CompletedTask;
    }

    private void AssertFails(string message, FontAssetLoadingService service, string? name = null)
    {
        var failure = Record.Exception(() => Load(service));
        Assert.True(failure?.Message == message, $"{name}: {failure}");
    }

    private FontAssetLoadingService Serve(string address, string? folder = null)
    {
        var service = new FontAssetLoadingService(new FontSource(folder ?? shipped.Path, address, downloads.Path));
        World.Root.Add(service);
        return service;
    }

    private FontFace? Load(FontAssetLoadingService service) => World.Await(service.LoadFontAsync(Key, this));
}
