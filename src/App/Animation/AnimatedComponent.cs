namespace Merovane.App;

/// <summary>
/// Fades a part of the interface in and out as one picture, always from where it is. What was off comes out of nothing.
/// What is hidden lets clicks and the wheel through from then on, and is switched off in the end.
/// </summary>
public class AnimatedComponent : Component
{
    private const float UsualTime = 0.25f;

    public float Alpha { get => Group.Alpha; set => Group.Alpha = value; }

    /// <summary>What is on its way out counts as gone.</summary>
    public bool IsShown => IsActive && !Group.Opacity.IsLeaving;

    private CanvasGroup Group => Object.Get<CanvasGroup>() ?? Object.Attach(new CanvasGroup());

    public void Show(float seconds = UsualTime, Action? done = null)
    {
        Motion.Stop(Group.Opacity);
        if (!IsActive)
            (Alpha, IsActive) = (0, true);
        Group.Opacity.Fade(1, seconds, done);
    }

    public void Hide(float seconds = UsualTime, Action? done = null) => Group.Opacity.Fade(0, seconds, done, () => IsActive = false);
}
