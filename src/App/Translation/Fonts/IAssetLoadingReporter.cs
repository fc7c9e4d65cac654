namespace Merovane.App;

/// <summary>Hears how far the loading of a font has come, from 0 to 1 in each phase. The load goes on when the answer has ended, so the reporter sets the pace.</summary>
public interface IAssetLoadingReporter
{
    Task ReportDownloadProgressAsync(CancellationToken cancellation, float progress);

    Task ReportInitializationProgressAsync(CancellationToken cancellation, float progress);

    /// <summary>The font is on this machine already, there is no download to follow.</summary>
    Task ReportCachedAsync(CancellationToken cancellation);

    Task ReportLoadProgressAsync(CancellationToken cancellation, float progress);
}
