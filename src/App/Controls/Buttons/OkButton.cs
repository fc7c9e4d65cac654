namespace Merovane.App;

/// <summary>Confirms what a dialog or a scene asks.</summary>
public sealed class OkButton : UiButton
{
    private readonly CanvasGroup canvasGroup;

    public OkButton()
    {
        Style = ButtonStyle.DialogOk;
        canvasGroup = Object.Attach(new CanvasGroup());
    }

    public IOkButtonHandler? OkButtonListener { get; set; }

    /// <summary>Fades the button out; it stays active and enabled.</summary>
    public void HideWithAnimation() => Tweens.FadeCanvasGroupAtSpeed(canvasGroup, canvasGroup.Alpha, 0, 1);

    public void ShowWithAnimation() => Tweens.FadeCanvasGroupAtSpeed(canvasGroup, canvasGroup.Alpha, 1, 1);

    protected override void OnClick()
    {
        OkButtonListener?.OnOkClicked();
        base.OnClick();
    }
}
