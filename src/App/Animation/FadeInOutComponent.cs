namespace Merovane.App;

/// <summary>
/// Shows and hides its object as a whole: everything drawn on it and on what is active below it.
/// What is hidden is switched off in the end.
/// </summary>
public class FadeInOutComponent : Component
{
    private const float Duration = 0.25f;

    private int wishes;

    /// <summary>Stays as it is when an object around it shows or hides without its ignored children.</summary>
    public bool IsIgnoreParent { get; init; }

    /// <summary>How long a hide takes that is given no time.</summary>
    protected virtual float HideDuration => Duration / 2;

    public void Show(Action? done = null) => Show(Duration, done);

    public void Show(float duration, Action? done) => FadeIn(null, 1, duration, done, Parts);

    public void Hide(Action? done = null) => Hide(HideDuration, done);

    public void Hide(float duration, Action? done) => FadeOut(duration, done, Parts);

    public void ShowWithRichText(Action? done = null) => Show(done);

    public void ShowWithRichText(float duration, Action? done) => Show(duration, done);

    public void HideWithRichText(Action? done = null) => HideWithRichText(Duration, done);

    /// <summary>Leaves an object alone that is not seen anyway.</summary>
    public void HideWithRichText(float duration, Action? done)
    {
        if (IsActiveInHierarchy)
            Hide(duration, done);
        else
            done?.Invoke();
    }

    public void AlphaAnimate(float startAlpha, float endAlpha, Action? done) => AlphaAnimate(startAlpha, endAlpha, Duration, done);

    public void AlphaAnimate(float startAlpha, float endAlpha, float duration, Action? done) => FadeIn(startAlpha, endAlpha, duration, done, Parts);

    public void ShowToAlpha(float endAlpha, Action? done) => AlphaAnimate(0, endAlpha, done);

    public void ShowFromAlpha(float startAlpha, Action? done) => AlphaAnimate(startAlpha, 1, done);

    public void HideFromAlpha(float startAlpha, Action? done)
    {
        SetAlpha(startAlpha);
        Hide(Duration, done);
    }

    /// <summary>Shows everything but these looks, which stay as they are.</summary>
    public void Show(Action? done, params Renderer?[] skipFadeInRenders) =>
        FadeIn(null, 1, Duration, done, () => RenderersWithout(skipFadeInRenders));

    /// <summary>Fades out everything but these looks, which go with the object in the end.</summary>
    public void Hide(Action? done, params Renderer?[] skipFadeOutRenders) =>
        FadeOut(Duration, done, () => RenderersWithout(skipFadeOutRenders));

    public void ShowWithoutIgnoredChildren(Action? done = null) => FadeIn(null, 1, Duration, done, PartsWithoutIgnored);

    public void HideWithoutIgnoredChildren(bool isDisable, Action? done) => FadeOut(Duration, done, PartsWithoutIgnored, isDisable);

    /// <summary>Sets the transparency of everything at once; a value that is none is ignored.</summary>
    public void SetAlpha(float alpha)
    {
        wishes++;
        IsActive = true;
        if (alpha is < 0 or > 1)
            return;
        foreach (var part in Parts())
            part.Value = alpha;
    }

    private void FadeIn(float? startAlpha, float endAlpha, float duration, Action? done, Func<IEnumerable<Opacity>> parts)
    {
        Motion.Stop(this);
        wishes++;
        // What was off appears out of nothing, what is seen already goes on from where it is.
        var start = startAlpha ?? (IsActiveInHierarchy ? null : 0f);
        IsActive = true;
        new Fade(parts(), start, endAlpha) { Target = this }.PlayOverDuration(duration, done);
    }

    private void FadeOut(float duration, Action? done, Func<IEnumerable<Opacity>> parts, bool isDisable = true)
    {
        Motion.Stop(this);
        var wish = ++wishes;
        var fade = new Fade(IsActiveInHierarchy ? parts() : [], null, 0) { Target = this };
        if (!fade.IsThere)
            fade.PlayOverDuration(duration, done, SwitchOff);
        else
            fade.PlayOverDuration(duration, () =>
            {
                done?.Invoke();
                SwitchOff();
            });

        void SwitchOff()
        {
            if (isDisable && wish == wishes)
                IsActive = false;
        }
    }

    private List<Opacity> Parts()
    {
        // An interface fades as one picture, so it needs a group of its own.
        if (Object.IsInterface && Object.Get<CanvasGroup>() is null)
            Object.Attach(new CanvasGroup());
        return Collect(Object, [], isWithIgnored: true);
    }

    private List<Opacity> PartsWithoutIgnored() => Collect(Object, [], isWithIgnored: false);

    private IEnumerable<Opacity> RenderersWithout(Renderer?[] leftOut) =>
        Collect(Object, [], isWithIgnored: true).Where(part => part.Owner is Renderer look && !leftOut.Contains(look));

    private static List<Opacity> Collect(SceneObject at, List<Opacity> parts, bool isWithIgnored)
    {
        if (!isWithIgnored && at.Get<FadeInOutComponent>() is { IsIgnoreParent: true })
            return parts;
        foreach (var component in at.Components)
            if (component is CanvasGroup group)
                parts.Add(group.Opacity);
            else if (component is Renderer look && !at.IsInterface)
                parts.Add(look.Opacity);
        foreach (var child in at.Children)
            if (child.IsActive)
                Collect(child, parts, isWithIgnored);
        return parts;
    }
}
