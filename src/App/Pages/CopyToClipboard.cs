namespace Merovane.App;

/// <summary>Copies a text when the learner keeps the pointer pressed on its box; a growing mark tells that it will.</summary>
public sealed class CopyToClipboard(Label text) : Component, IPointerTarget
{
    private const float HintTime = 4;

    private readonly HighlightText highlight = new(text);
    private Routine? hold;

    public float RequiredHoldTime { get; init; } = 2;

    public void OnPointerDown(Vector2 point) => hold = StartRoutine(Hold());

    public void OnPointerUp(Vector2 point) => Reset();

    public void OnPointerCancel() => Reset();

    public void Reset()
    {
        hold?.Stop();
        highlight.StopMarkCharacters();
    }

    /// <summary>A page can close while the pointer is still held.</summary>
    protected override void OnDisable() => Reset();

    private IEnumerator<Wait> Hold()
    {
        var copied = TextMarkup.Strip(text.Text, isCode: true);
        yield return Wait.Seconds(RequiredHoldTime / 2);
        for (var held = RequiredHoldTime / 2; held < RequiredHoldTime; held += World.TickTime)
        {
            highlight.MarkCharacters(held / RequiredHoldTime * 2 - 1);
            yield return Wait.Tick;
        }
        var isCopied = World.Current.Service<IPlatform>().CopyText(copied);
        GameController.Instance.HintPanel.ShowHint(TextLookup.GetPlain(isCopied ? "text_copied_to_clipboard" : "text_not_copied"), HintTime);
        Reset();
    }
}
