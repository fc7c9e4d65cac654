namespace Merovane.App;

/// <summary>Drops what a dialog or a scene asks.</summary>
public sealed class CancelButton : UiButton
{
    public CancelButton() => Style = ButtonStyle.DialogCancel;
}
