namespace Merovane.App;

/// <summary>Takes the last step back.</summary>
public sealed class UndoButton : UiButton
{
    public UndoButton() => (Style, Icon, Caption) = (ButtonStyle.Secondary, "undo", "Undo");

    public IUndoButtonHandler? UndoButtonListener { get; set; }

    protected override void OnClick()
    {
        base.OnClick();
        UndoButtonListener?.OnUndoClicked();
    }
}
