namespace Merovane.App;

/// <summary>Removes what the learner has chosen.</summary>
public sealed class DeleteButton : UiButton
{
    public DeleteButton() => Style = ButtonStyle.Action;

    public IDeleteButtonHandler? DeleteButtonListener { get; set; }

    protected override void OnClick()
    {
        DeleteButtonListener?.OnDeleteClicked();
        base.OnClick();
    }
}
