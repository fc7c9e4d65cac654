namespace Merovane.App;

/// <summary>One of the looks that lie on an item and tell its state: it fades in when it is shown, and out and off when it is hidden.</summary>
public class ItemSprite : Component
{
    private Renderer? look;

    /// <summary>The speed of fades that are given none.</summary>
    public float FadeSpeed { get; private set; } = 1;

    /// <summary>The first look on the object or below it.</summary>
    public Renderer Look => look ??= Object.FindAll<Renderer>(includeInactive: true)[0];

    public virtual bool IsShown() => IsActive && Look.Alpha > 0.999f;

    public void Show(Action? done = null) => Show(FadeSpeed, done);

    public virtual void Show(float speed, Action? done)
    {
        float? start = IsActiveInHierarchy ? null : 0;
        IsActive = true;
        new Fade([Look.Opacity], start, 1).PlayAtSpeed(speed, done);
    }

    public virtual void ShowNow()
    {
        IsActive = true;
        Look.Alpha = 1;
    }

    public void Hide(Action? done = null) => Hide(FadeSpeed, done);

    public virtual void Hide(float speed, Action? done)
    {
        if (IsActive)
            new Fade([Look.Opacity], null, 0).PlayAtSpeed(speed, done, () => IsActive = false);
        else
            done?.Invoke();
    }

    public virtual void HideNow()
    {
        Look.Alpha = 0;
        IsActive = false;
    }

    public void SetZ(float z) => WorldPosition = WorldPosition.WithZ(z);

    protected void UseFastFade() => FadeSpeed = 3;
}
