namespace Merovane.App;

/// <summary>One line of the message panel, of as many rows as its text needs.</summary>
public sealed class MessageText : Component
{
    private const float FadeTime = 0.13f;

    private readonly Label text = new() { Style = TextRoles.StepMessage, Color = Palette.Label, Alpha = 0 };

    public MessageText() => Object.Attach(text);

    public bool IsShown { get; private set; }

    /// <summary>How many rows the text takes.</summary>
    public int LineCount => text.Layout.LineCount;

    public void Show(string? message, Action? done = null)
    {
        IsShown = true;
        text.Text = message ?? "";
        text.Alpha = 0;
        text.FadeTo(1, FadeTime)(() => done?.Invoke());
    }

    public void Hide(Action? done = null)
    {
        IsShown = false;
        text.FadeTo(0, FadeTime)(() => done?.Invoke());
    }

    public void Clear() => text.Text = "";
}
