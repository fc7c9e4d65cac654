namespace Merovane.App;

/// <summary>Shows how far the fetching of a font has come, and offers a way out. After a failure the learner may try again.</summary>
public sealed class FontAssetLoaderDialog : Overlay
{
    private const float Width = 620;
    private const float Height = 300;
    private const float Margin = 60;
    private const float SuccessDisplayTime = 0.2f;

    private readonly FontAssetLoadingService loadingService;
    private readonly FontAssetLoaderDialogMessage message = new() { Position = (Margin, 48), Size = (Width - 2 * Margin, 88) };
    private readonly FontAssetLoaderDialogProgress progress = new() { Position = (Margin, 152), Size = (Width - 2 * Margin, 8) };
    private readonly CancelButton cancelButton = new() { Size = (200, 60), CaptionKey = "dialog_cancel" };
    private readonly CancelButton closeButton = new() { Size = (200, 60), CaptionKey = "message_close" };
    private readonly OkButton retryButton = new() { Size = (280, 60), CaptionKey = "font_loader_retry", Name = "Try again" };
    private readonly IAssetLoadingReporter assetLoadingReporter;
    private FontAssetParams? fontAssetParams;
    private CancellationTokenSource cancellation = new();

    public FontAssetLoaderDialog(FontAssetLoadingService loadingService)
    {
        this.loadingService = loadingService;
        Name = "Font loader";
        assetLoadingReporter = new DialogProgressReporter(progress);
        cancelButton.Clicked += CancelSelection;
        closeButton.Clicked += Hide;
        retryButton.Clicked += () => World.Current.Watch(SwitchLanguageAsync(fontAssetParams!));
        var frame = new DialogFrame();
        frame.Centre((Width, Height));
        frame.Object.AddAll([message, progress, new SceneObject("Buttons")
        {
            Position = (0, 204),
            Size = (Width, 60),
            Components = [new Row { Align = HorizontalAlign.Center, Spacing = 20 }],
            Children = [cancelButton, closeButton, retryButton],
        }]);
        Object.Add(frame);
    }

    /// <summary>Opens the dialog in the place of the one in which the language was chosen; if it came softly, the screen would flash between the two.</summary>
    public void Show() => IsActive = true;

    /// <summary>Changes the language once its font is there. After a failure the dialog stays open, so that the learner can try again.</summary>
    public async Task SwitchLanguageAsync(FontAssetParams assetParams)
    {
        Show();
        var result = await SelectFontAsync(assetParams);
        if (result == FontLoadResult.Successful)
            LocalizationManager.Instance.SetLanguage(assetParams.Language);
        if (result != FontLoadResult.Failed)
            Hide();
    }

    /// <summary>Loads the font of a language; whoever asked decides by the answer whether the dialog stays.</summary>
    public async Task<FontLoadResult> SelectFontAsync(FontAssetParams assetParams)
    {
        if (loadingService.IsLoading)
            return FontLoadResult.Loading;
        fontAssetParams = assetParams;
        OfferRetry(false);
        message.SetStatus(FontAssetLoaderDialogMessage.Status.Preparing);
        progress.StartProgressAnimation(OnProgressPercent);
        cancellation = new();
        try
        {
            await loadingService.LoadFontAsync(assetParams.AssetKeyValue, assetLoadingReporter, cancellation.Token);
            if (IsDestroyed)
                return FontLoadResult.Destroyed;
            await progress.EnsureMinimumDisplayTimeAsync(OnProgressPercent, cancellation.Token);
            message.SetStatus(FontAssetLoaderDialogMessage.Status.Success);
            await World.Current.Delay(SuccessDisplayTime, cancellation.Token);
            return FontLoadResult.Successful;
        }
        catch (Exception)
        {
            // The dialog stays until it has been seen for its time, and can be cancelled until then.
            await progress.WaitForMinimumDisplayTimeAsync();
            if (cancellation.IsCancellationRequested)
            {
                // The font may have come already.
                FallbackFontRegistry.RemoveByMarker(assetParams.FallbackMarkerValue);
                return FontLoadResult.Canceled;
            }
            // The service has written down what went wrong.
            progress.StopProgressAnimation();
            message.SetStatus(FontAssetLoaderDialogMessage.Status.Fail);
            OfferRetry(true);
            return FontLoadResult.Failed;
        }
    }

    /// <summary>Escape does what the button of the moment does.</summary>
    protected override void Cancel()
    {
        if (closeButton.IsActive)
            Hide();
        else
            CancelSelection();
    }

    protected override void OnDestroy() => cancellation.Cancel();

    private void CancelSelection()
    {
        cancellation.Cancel();
        progress.Halt();
        message.SetStatus(FontAssetLoaderDialogMessage.Status.Interrupted);
        // The dialog may be gone when it comes.
        World.Current.Pointer.IgnoreSecondClick();
    }

    private void OnProgressPercent(int percent) => message.SetStatus(FontAssetLoaderDialogMessage.Status.Progress, percent);

    private void OfferRetry(bool isOffered)
    {
        cancelButton.IsActive = !isOffered;
        closeButton.IsActive = isOffered;
        retryButton.IsActive = isOffered;
    }
}
