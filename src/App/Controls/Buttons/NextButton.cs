namespace Merovane.App;

/// <summary>Plays the next step.</summary>
public sealed class NextButton : UiButton
{
    public NextButton() => (Style, Icon, Caption) = (ButtonStyle.Primary, "next", "Next");

    public INextButtonHandler? NextButtonListener { get; set; }

    protected override void OnClick()
    {
        base.OnClick();
        NextButtonListener?.OnNextClicked();
    }
}
