namespace Merovane.App;

/// <summary>Explains the current step. A new sentence fades in over the one before, which fades out.</summary>
public sealed class MessagePanel : Component
{
    private const float LineHeight = 38;

    private readonly MessageText text1 = new();
    private readonly MessageText text2 = new();
    private string? shownText;

    public MessagePanel() => Object.AddAll([text1, text2]);

    /// <summary>Hears how much higher than usual the text on its way needs the panel to be.</summary>
    public Action<float>? ExtraHeightChanged { get; set; }

    /// <summary>How many lines the panel holds at its usual height.</summary>
    public int RoomyLineCount
    {
        get;
        set
        {
            field = value;
            Fit(ShownLine);
        }
    } = 3;

    private MessageText ShownLine => text1.IsShown ? text1 : text2;

    public string? GetShownText() => shownText;

    /// <summary>Empties the panel at once; it still knows the text that it showed.</summary>
    public void Clear()
    {
        text1.Clear();
        text2.Clear();
        Fit(ShownLine);
    }

    public void SetText(string? text) => SetTextWithCallback(text, null);

    public void SetText(string? text, Action done) => SetTextWithCallback(text, done);

    public void SetTextWithCallback(string? text, Action? done)
    {
        shownText = text;
        var (next, before) = text1.IsShown ? (text2, text1) : (text1, text2);
        Animations.Together(before.Hide, end =>
        {
            next.Show(text, end);
            Fit(next);
        })(() => done?.Invoke());
    }

    /// <summary>A long text stands higher, because the panel only grows upwards.</summary>
    private void Fit(MessageText line)
    {
        line.Fit(Size.X);
        var extra = Math.Max(0, line.LineCount - RoomyLineCount) * LineHeight;
        line.Position = (0, (Size.Y - extra) / 2);
        ExtraHeightChanged?.Invoke(extra);
    }
}
