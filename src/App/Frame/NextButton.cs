namespace Merovane.App;

/// <summary>Plays the next step.</summary>
public sealed class NextButton : UiButton
{
    public NextButton() => (Style, Icon, CaptionKey) = (ButtonStyle.Primary, "next", "button_next");

    protected override void OnClick()
    {
        if (GameController.IsInitialized)
            GameController.Instance.OnNextClicked();
        base.OnClick();
    }
}
