namespace Merovane.App;

/// <summary>The bar of the font loader. It glides after the target it is given, never back, and stays long enough to be read.</summary>
public sealed class FontAssetLoaderDialogProgress : Component
{
    private const float MinDisplayTime = 1;
    private const float ProgressSmoothSpeed = 3;
    private const float LongestSettling = 0.5f;
    private const float SettlingStep = 0.05f;

    private readonly SliderLine progressBar = new();
    private Routine? animationRoutine;
    private float targetProgress;
    private float displayedProgress;
    private float smoothVelocity;
    private float startTime;

    public FontAssetLoaderDialogProgress() => Object.Attach(progressBar);

    /// <summary>Raised when the bar has reached its end.</summary>
    public event Action? OnProgressComplete;

    /// <summary>Begins anew at 0 and tells the percent that is shown in every tick, once there is any.</summary>
    public void StartProgressAnimation(Action<int> callback)
    {
        StopProgressAnimation();
        (targetProgress, displayedProgress, smoothVelocity) = (0, 0, 0);
        startTime = World.Current.Time;
        animationRoutine = StartRoutine(Animate(callback));
    }

    public void StopProgressAnimation()
    {
        Halt();
        progressBar.Share = targetProgress;
    }

    /// <summary>Leaves the bar where it is.</summary>
    public void Halt() => animationRoutine?.Stop();

    /// <summary>Sets where the bar is heading; a lower target than the one before is ignored.</summary>
    public void SetTargetProgress(float progress)
    {
        progress = Math.Clamp(progress, 0, 1);
        if (progress < targetProgress)
            AppLog.Warning($"[{nameof(FontAssetLoaderDialogProgress)}] Progress cannot decrease from {targetProgress:P0} to {progress:P0}. Ignoring.");
        else
            targetProgress = progress;
    }

    /// <summary>Brings a successful run to its end: the bar fills up before anything else happens.</summary>
    public async Task EnsureMinimumDisplayTimeAsync(Action<int> callback, CancellationToken cancellation = default)
    {
        SetTargetProgress(1);
        await WaitForMinimumDisplayTimeAsync(cancellation);
        for (var waited = 0f; 1 - displayedProgress > 0.01f && waited < LongestSettling; waited += SettlingStep)
        {
            callback(ToPercent(displayedProgress));
            await World.Current.Delay(SettlingStep, cancellation);
        }
        callback(100);
        StopProgressAnimation();
    }

    /// <summary>Waits until the bar has been seen for a second.</summary>
    public Task WaitForMinimumDisplayTimeAsync(CancellationToken cancellation = default) =>
        World.Current.Delay(startTime + MinDisplayTime - World.Current.Time, cancellation);

    private static int ToPercent(float progress) => (int)MathF.Round(progress * 100);

    private IEnumerator<Wait> Animate(Action<int> callback)
    {
        for (var isComplete = false; !isComplete;)
        {
            Glide();
            isComplete = displayedProgress >= 1;
            if (isComplete)
                OnProgressComplete?.Invoke();
            progressBar.Share = displayedProgress;
            if (ToPercent(displayedProgress) is > 0 and var percent)
                callback(percent);
            yield return Wait.Tick;
        }
    }

    /// <summary>One step of a critically damped spring: quick at first, soft at the end, never too far.</summary>
    private void Glide()
    {
        const float frequency = 2 * ProgressSmoothSpeed;
        var decay = MathF.Exp(-frequency * World.TickTime);
        var distance = displayedProgress - targetProgress;
        var push = (smoothVelocity + frequency * distance) * World.TickTime;
        smoothVelocity = (smoothVelocity - frequency * push) * decay;
        displayedProgress = targetProgress + (distance + push) * decay;
        if (targetProgress - displayedProgress < 0.001f)
            (displayedProgress, smoothVelocity) = (targetProgress, 0);
    }
}
