namespace Merovane.App;

/// <summary>A picture on the scene that takes as long to leave as to come.</summary>
public class ImageSprite : FadeInOutComponent
{
    protected override float HideDuration => 0.25f;

    private Renderer Look => Object.FindAll<Renderer>(includeInactive: true)[0];

    public bool IsShown() => Look.Alpha > 0;

    public void MakeTransparentNow()
    {
        if (IsActive)
            SetAlpha(0);
    }

    public void MakeOpaqueNow() => SetAlpha(1);
}
