namespace Merovane.App;

/// <summary>Adds what the learner has chosen.</summary>
public sealed class AddButton : UiButton
{
    public AddButton() => (Style, Icon) = (ButtonStyle.Primary, "add");

    public IAddButtonHandler? AddButtonListener { get; set; }

    protected override void OnClick()
    {
        AddButtonListener?.OnAddClicked();
        base.OnClick();
    }
}
