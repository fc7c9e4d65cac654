namespace Merovane.App;

/// <summary>A round key that acts when it is pressed, not when it is released, and repeats faster and faster while it is held.</summary>
public sealed class ClickResolver : UiButton
{
    private const float LongClickThreshold = 1;

    private Routine? repetition;

    public ClickResolver() => Style = ButtonStyle.Key;

    public Action? ClickAction { get; set; }

    public Action? LongClickAction { get; set; }

    public override void OnPointerDown(Vector2 point)
    {
        base.OnPointerDown(point);
        if (!IsInteractable)
            return;
        ClickAction?.Invoke();
        repetition = StartRoutine(Repeat());
    }

    public override void OnPointerUp(Vector2 point)
    {
        base.OnPointerUp(point);
        repetition?.Stop();
    }

    public override void OnPointerCancel()
    {
        base.OnPointerCancel();
        repetition?.Stop();
    }

    private IEnumerator<Wait> Repeat()
    {
        yield return Wait.Seconds(LongClickThreshold + World.TickTime);
        for (var pause = 0.5f; ; pause = MathF.Max(0, pause - 0.025f))
        {
            LongClickAction?.Invoke();
            yield return Wait.Seconds(pause);
        }
    }
}
