namespace Merovane.App;

/// <summary>Does one small thing that the scene gives it.</summary>
public sealed class SmallActionButton : UiButton
{
    public Action? Callback { get; set; }

    protected override void OnClick()
    {
        Callback?.Invoke();
        base.OnClick();
    }
}
