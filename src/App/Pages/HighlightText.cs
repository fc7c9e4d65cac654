namespace Merovane.App;

/// <summary>Lays a mark over a whole text, as strong as it is told, and takes it off again.</summary>
public sealed class HighlightText(Label text)
{
    private const string MarkColor = "#42BAFF";
    private const int MaxMarkAlpha = 128;
    private const float UnmarkDuration = 0.1f;

    private string? savedText;
    private bool isUnmarking;

    /// <summary>Shows the mark at a progress from 0 to 1.</summary>
    public void MarkCharacters(float progress)
    {
        Motion.Stop(this);
        savedText ??= text.Text;
        SetMarkProgress(progress);
    }

    /// <summary>Lets the mark fade and puts the text back as it was.</summary>
    public void StopMarkCharacters()
    {
        if (savedText is null || isUnmarking)
            return;
        isUnmarking = true;
        new Motion(text)
        {
            Target = this,
            Ticks = UnmarkDuration / World.TickTime,
            Change = share => SetMarkProgress(1 - share),
            AtEnd = () =>
            {
                text.Text = savedText;
                savedText = null;
            },
            Done = () => isUnmarking = false,
        }.Play();
    }

    private void SetMarkProgress(float progress)
    {
        if (progress is < 0 or > 1)
            throw new ArgumentOutOfRangeException("value", progress, "Value must be between 0 and 1.");
        text.Text = $"<mark={MarkColor}{(int)MathF.Round(MaxMarkAlpha * progress):X2}>{savedText}</mark>";
    }
}
