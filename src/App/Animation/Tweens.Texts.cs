namespace Merovane.App;

public static partial class Tweens
{
    // A text of the scene has two layers: its writing, which these change, and the whole label.

    public static void SetTextMeshAlpha(Label text, float alpha) => text.TextAlpha = CheckedAlpha(alpha);

    public static void FadeTextMeshAtSpeed(Label text, float startAlpha, float endAlpha, float speed, Action? done = null) =>
        FadeTextMeshesAtSpeed([text], startAlpha, endAlpha, speed, done);

    public static void FadeTextMeshesAtSpeed(IEnumerable<Label> texts, float startAlpha, float endAlpha, float speed, Action? done = null) =>
        AtSpeed(texts.Select(text => text.TextOpacity), CheckedAlpha(startAlpha), CheckedAlpha(endAlpha), speed, done);

    public static void FadeOutTextMeshAtSpeed(Label text, float speed, Action? done = null) =>
        AtSpeed([text.TextOpacity], null, 0, speed, done);

    /// <summary>Swaps two texts of which one is seen at a time: that one leaves, the other comes with the new words.</summary>
    public static void CrossFadeText(Label text1, Label text2, string newText, Action? done = null)
    {
        var (outgoing, incoming) = text1.IsActive ? (text1, text2) : (text2, text1);
        new Fade([outgoing.TextOpacity], null, 0).PlayAtSpeed(2, null, () => outgoing.IsActive = false);
        incoming.IsActive = true;
        incoming.Text = newText;
        FadeTextMeshAtSpeed(incoming, 0, 1, 1, done);
    }

    // Rich and interface texts are seen or not as a whole.

    public static void SetRichTextAlpha(Label text, float alpha) => text.Alpha = CheckedAlpha(alpha);

    public static void SetPlainUiTextAlpha(Label text, float alpha) => SetRichTextAlpha(text, alpha);

    public static void SetSceneRichTextAlpha(Label text, float alpha) => text.Alpha = alpha;

    public static void FadeRichTextOverDuration(Label text, float startAlpha, float endAlpha, float duration, Action? done = null) =>
        FadeRendererOverDuration(text, startAlpha, endAlpha, duration, done);

    public static void FadeUiTextOverDuration(Label text, float startAlpha, float endAlpha, float duration, Action? done = null) =>
        FadeRendererOverDuration(text, startAlpha, endAlpha, duration, done);

    /// <summary>Switches the text on and fades it in.</summary>
    public static void FadeInSceneRichText(Label text, float duration, Action? done = null)
    {
        text.IsActive = true;
        FadeRichTextOverDuration(text, 0, 1, duration, done);
    }

    /// <summary>Fades the text out and switches it off.</summary>
    public static void FadeOutSceneRichText(Label text, float duration, Action? done = null) =>
        new Fade([text.Opacity], 1, 0).PlayOverDuration(duration, done, () => text.IsActive = false);

    // A button: its own background, or that and everything on it.

    public static void SetButtonAlpha(SceneObject button, float alpha, bool withTexts)
    {
        foreach (var look in ButtonLooks(button, withTexts))
            look.Alpha = CheckedAlpha(alpha);
    }

    public static void FadeButtonOverDurationAfterDelay(SceneObject button, float startAlpha, float endAlpha, float duration, float initDelay, Action? done = null) =>
        new Fade(Opacities(ButtonLooks(button, withTexts: true)), startAlpha, endAlpha) { Delay = initDelay }.PlayOverDuration(duration, done);

    private static IEnumerable<Renderer> ButtonLooks(SceneObject button, bool withTexts) =>
        withTexts ? button.FindAll<Renderer>() : button.Components.OfType<Renderer>();

    private static float CheckedAlpha(float alpha) => IsAlpha(alpha) ? alpha : throw new ArgumentException($"Wrong alpha: {alpha}");
}
