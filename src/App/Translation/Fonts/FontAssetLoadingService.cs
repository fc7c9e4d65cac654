namespace Merovane.App;

/// <summary>Fetches the font that a far-eastern language needs and shows it to every text. One load runs at a time.</summary>
public sealed class FontAssetLoadingService(FontSource source) : Component
{
    private CancellationTokenSource? loadCancellation;

    public bool IsLoading => loadCancellation is not null;

    /// <summary>Whether the font has to come from elsewhere first.</summary>
    public async Task<bool> NeedsDownloadAsync(string assetKey)
    {
        await source.InitializeAsync();
        return await source.GetDownloadSizeAsync(assetKey) > 0;
    }

    /// <summary>
    /// Loads a font, after a download where it is not on this machine. None comes back when another load is running;
    /// a load that is cancelled or fails raises its error.
    /// </summary>
    public async Task<FontFace?> LoadFontAsync(string assetKey, IAssetLoadingReporter? reporter, CancellationToken cancellationToken = default)
    {
        if (IsLoading)
        {
            AppLog.Warning($"Font load already in progress: {assetKey}");
            return null;
        }
        loadCancellation = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        var cancellation = loadCancellation.Token;
        try
        {
            await FollowAsync(source.InitializeAsync(), static () => 0, reporter is null ? null : reporter.ReportInitializationProgressAsync, cancellation);
            if (await source.GetDownloadSizeAsync(assetKey) > 0)
                await DownloadAsync(assetKey, reporter, cancellation);
            else if (reporter is not null)
                await reporter.ReportCachedAsync(cancellation);
            cancellation.ThrowIfCancellationRequested();
            var font = await LoadAsync(assetKey, reporter, cancellation);
            FallbackFontRegistry.AddFallback(font);
            return font;
        }
        catch (Exception failure) when (failure is not OperationCanceledException)
        {
            AppLog.Error($"Font load failed: {assetKey}, {failure}");
            throw;
        }
        finally
        {
            loadCancellation.Dispose();
            loadCancellation = null;
        }
    }

    /// <summary>Asks the running load to end; it does so at its next step.</summary>
    public void CancelLoading() => loadCancellation?.Cancel();

    protected override void OnDestroy() => CancelLoading();

    private async Task DownloadAsync(string assetKey, IAssetLoadingReporter? reporter, CancellationToken cancellation)
    {
        var progress = 0f;
        var download = source.DownloadAsync(assetKey, value => Volatile.Write(ref progress, value), cancellation);
        try
        {
            await FollowAsync(download, () => Volatile.Read(ref progress), reporter is null ? null : reporter.ReportDownloadProgressAsync, cancellation);
        }
        catch (Exception failure) when (failure is not OperationCanceledException)
        {
            throw new InvalidOperationException("Failed to download font bundle", failure);
        }
    }

    private async Task<FontFace> LoadAsync(string assetKey, IAssetLoadingReporter? reporter, CancellationToken cancellation)
    {
        try
        {
            var load = source.LoadAsync(assetKey);
            await FollowAsync(load, static () => 0, reporter is null ? null : reporter.ReportLoadProgressAsync, cancellation);
            return load.Result;
        }
        catch (Exception failure) when (failure is not OperationCanceledException)
        {
            throw new InvalidOperationException("Failed to load font asset", failure);
        }
    }

    /// <summary>Reports how far a phase has come until it has ended.</summary>
    private static async Task FollowAsync(Task phase, Func<float> progress, Func<CancellationToken, float, Task>? report, CancellationToken cancellation)
    {
        while (report is not null && !phase.IsCompleted)
        {
            cancellation.ThrowIfCancellationRequested();
            await report(cancellation, progress());
        }
        await phase;
        cancellation.ThrowIfCancellationRequested();
    }
}
