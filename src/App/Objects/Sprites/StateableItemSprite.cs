namespace Merovane.App;

/// <summary>A look that remembers what was last asked of it, and calls back at once when the same is asked again.</summary>
public class StateableItemSprite : ItemSprite
{
    private bool? isShown;

    public override bool IsShown() => isShown ??= base.IsShown();

    public override void Show(float speed, Action? done)
    {
        if (Becomes(true))
            base.Show(speed, done);
        else
            done?.Invoke();
    }

    public override void ShowNow()
    {
        isShown = true;
        base.ShowNow();
    }

    public override void Hide(float speed, Action? done)
    {
        if (Becomes(false))
            base.Hide(speed, done);
        else
            done?.Invoke();
    }

    public override void HideNow()
    {
        isShown = false;
        base.HideNow();
    }

    private bool Becomes(bool shown)
    {
        var changes = IsShown() != shown;
        isShown = shown;
        return changes;
    }
}
