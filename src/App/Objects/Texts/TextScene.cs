namespace Merovane.App;

/// <summary>
/// A text on the scene, by its key or as it is given. Its writing and the whole of it are two layers that fade apart;
/// it is seen where both are.
/// </summary>
public class TextScene : Label
{
    private const float Duration = 0.25f;

    private string stringId = "";

    public TextScene() => Color = AppColors.SystemText;

    /// <summary>Shows the text of this key, in the wording for the programming language where it has one.</summary>
    public string StringId
    {
        get => stringId;
        set
        {
            stringId = value;
            Text = TextLookup.GetForLanguage(value, AppUtils.GetProgrammingLanguage());
        }
    }

    /// <summary>Sets the text and makes its writing opaque.</summary>
    public void SetText(string text)
    {
        TextAlpha = 1;
        Text = text;
    }

    public void SetTextWithAnimation(string text, Action? done) => SetTextWithAnimation(text, Duration, done);

    /// <summary>Fades out, changes the text and fades in again; each way takes the duration.</summary>
    public void SetTextWithAnimation(string text, float duration, Action? done) => AnimateToTransparentSurface(duration, () =>
    {
        Text = text;
        AnimateToOpaqueSurface(duration, done);
    });

    public void AnimateToOpaqueSurface(float duration, Action? done = null) => AnimateToAlphaSurface(1, done, duration);

    public void AnimateToTransparentSurface(float duration, Action? done = null) => AnimateToAlphaSurface(0, done, duration);

    public void AnimateToAlphaSurface(float alpha, Action? done, float duration) =>
        new Fade([Opacity], null, alpha).PlayOverDuration(duration, done);

    public void ShowNowSurface() => Alpha = 1;

    public void HideNowSurface() => Alpha = 0;

    public void AnimateToOpaque(float speed, Action? done = null) => AnimateLetteringAlpha(0, 1, speed, done);

    public void AnimateToTransparent(float speed, Action? done = null) => AnimateLetteringAlpha(1, 0, speed, done);

    public void AnimateLetteringAlpha(float startAlpha, float endAlpha, float speed, Action? done) =>
        Tweens.FadeTextMeshAtSpeed(this, startAlpha, endAlpha, speed, done);

    public void SetAlphaLettering(float alpha) => Tweens.SetTextMeshAlpha(this, alpha);

    public void Show(float duration, Action? done)
    {
        IsActive = true;
        AnimateToOpaqueSurface(duration, done);
    }

    public void Hide(float duration, Action? done) =>
        new Fade([Opacity], null, 0).PlayOverDuration(duration, done, () => IsActive = false);
}
