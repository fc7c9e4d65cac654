namespace Merovane.App;

/// <summary>One sentence of the message panel, in as many lines as it needs.</summary>
public sealed class MessageText : Component
{
    private const float FadeTime = 0.13f;

    private readonly Label text = new() { Style = TextRoles.StepMessage, Color = Palette.Label, Alpha = 0 };

    public MessageText() => Object.Attach(text);

    public bool IsShown { get; private set; }

    /// <summary>How many lines the text takes.</summary>
    public int LineCount => text.Layout.LineCount;

    /// <summary>Sets the text as wide as there is room. With a third line it would come close to the panel's edges, so a long one is set smaller.</summary>
    public void Fit(float width)
    {
        Size = (width, 0);
        text.Style = TextRoles.StepMessage;
        if (LineCount > 2)
            text.Style = TextRoles.LongStepMessage;
    }

    public void Show(string? message, Action done)
    {
        IsShown = true;
        text.Text = message ?? "";
        text.Alpha = 0;
        text.FadeTo(1, FadeTime)(done);
    }

    public void Hide(Action done)
    {
        IsShown = false;
        text.FadeTo(0, FadeTime)(done);
    }

    public void Clear() => text.Text = "";
}
