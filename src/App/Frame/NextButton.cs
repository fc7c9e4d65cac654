namespace Merovane.App;

/// <summary>Plays the next step.</summary>
public sealed class NextButton : UiButton
{
    public NextButton() => (Style, Icon, CaptionKey) = (ButtonStyle.Primary, "next", "button_next");

    /// <summary>Whether a click is also the topic's command.</summary>
    public bool IsPassCallbackToGameController { get; init; } = true;

    public INextButtonHandler? NextButtonListener { get; set; }

    protected override void OnClick()
    {
        if (IsPassCallbackToGameController && GameController.IsInitialized)
            GameController.Instance.OnNextClicked();
        NextButtonListener?.OnNextClicked();
        base.OnClick();
    }
}
