namespace Merovane.App;

/// <summary>One of several buttons that share a listener and tell it their number.</summary>
public sealed class LabelButton : UiButton
{
    private const int NoId = -1;

    public int UniqueId { get; init; } = NoId;

    public ILabelButtonHandler? LabelButtonListener { get; set; }

    protected override void OnClick()
    {
        if (UniqueId == NoId)
            throw new ArgumentException("Unique id mustn't be -1.");
        LabelButtonListener?.OnLabelClicked(UniqueId);
        base.OnClick();
    }
}
