namespace Merovane.App;

/// <summary>Gives each phase of a load its part of the bar: a tenth for the beginning, a tenth for the end, the rest for the download.</summary>
public sealed class DialogProgressReporter(FontAssetLoaderDialogProgress progress) : IAssetLoadingReporter
{
    private const float Pace = 0.05f;
    private const float DownloadStart = 0.1f;
    private const float DownloadEnd = 0.9f;

    public Task ReportInitializationProgressAsync(CancellationToken cancellation, float progress) =>
        ShowAsync(DownloadStart * progress, cancellation);

    public Task ReportDownloadProgressAsync(CancellationToken cancellation, float progress) =>
        ShowAsync(DownloadStart + (DownloadEnd - DownloadStart) * progress, cancellation);

    public Task ReportLoadProgressAsync(CancellationToken cancellation, float progress) =>
        ShowAsync(DownloadEnd + (1 - DownloadEnd) * progress, cancellation);

    /// <summary>There is no download to follow, so the bar makes its way in a few quick steps.</summary>
    public async Task ReportCachedAsync(CancellationToken cancellation)
    {
        const float step = 7 * World.TickTime;
        for (var madeUp = DownloadStart; madeUp < DownloadEnd - 0.01f;)
        {
            madeUp = MathF.Min(madeUp + step, DownloadEnd);
            await ShowAsync(madeUp, cancellation);
        }
    }

    private Task ShowAsync(float target, CancellationToken cancellation)
    {
        if (progress.IsDestroyed)
            return Task.CompletedTask;
        progress.SetTargetProgress(target);
        return World.Current.Delay(Pace, cancellation);
    }
}
