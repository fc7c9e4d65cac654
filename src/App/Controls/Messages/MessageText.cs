namespace Merovane.App;

/// <summary>One line of the message panel, of as many rows as its text needs.</summary>
public sealed class MessageText : Component
{
    private const float FadeSpeed = 2.5f;

    private readonly Label text = new() { Style = TextRoles.StepMessage, Color = Palette.Label, Alpha = 0 };

    public MessageText() => Object.Attach(text);

    public bool IsShown { get; private set; }

    /// <summary>How many rows the text takes.</summary>
    public int LineCount => text.Layout.LineCount;

    public void Show(string? message, Action? done = null)
    {
        IsShown = true;
        text.Text = message ?? "";
        Tweens.FadeRendererAtSpeed(text, 0, 1, FadeSpeed, done);
    }

    public void Hide(Action? done = null)
    {
        IsShown = false;
        Tweens.FadeOutRendererAtSpeed(text, FadeSpeed, done);
    }

    public void Clear() => text.Text = "";
}
