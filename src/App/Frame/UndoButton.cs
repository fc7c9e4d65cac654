namespace Merovane.App;

/// <summary>Takes the last step back.</summary>
public sealed class UndoButton : UiButton
{
    public UndoButton() => (Style, Icon, CaptionKey) = (ButtonStyle.Secondary, "undo", "button_undo");

    /// <summary>Whether a click is also the topic's command.</summary>
    public bool IsPassCallbackToGameController { get; init; } = true;

    public IUndoButtonHandler? UndoButtonListener { get; set; }

    protected override void OnClick()
    {
        if (IsPassCallbackToGameController && GameController.IsInitialized)
            GameController.Instance.OnUndoClicked();
        UndoButtonListener?.OnUndoClicked();
        base.OnClick();
    }
}
