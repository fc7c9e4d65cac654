namespace Merovane.App;

/// <summary>Takes the last step back.</summary>
public sealed class UndoButton : UiButton
{
    public UndoButton() => (Style, Icon, CaptionKey) = (ButtonStyle.Secondary, "undo", "button_undo");

    protected override void OnClick()
    {
        if (GameController.IsInitialized)
            GameController.Instance.OnUndoClicked();
        base.OnClick();
    }
}
