namespace Merovane.App;

/// <summary>Confirms what a dialog or a scene asks.</summary>
public sealed class OkButton : UiButton
{
    public OkButton() => Style = ButtonStyle.DialogOk;

    public IOkButtonHandler? OkButtonListener { get; set; }

    protected override void OnClick()
    {
        OkButtonListener?.OnOkClicked();
        base.OnClick();
    }
}
