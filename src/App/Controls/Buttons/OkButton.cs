namespace Merovane.App;

/// <summary>Confirms what a dialog or a scene asks.</summary>
public sealed class OkButton : UiButton
{
    public OkButton() => Style = ButtonStyle.DialogOk;
}
