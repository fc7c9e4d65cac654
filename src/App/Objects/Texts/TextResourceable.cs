namespace Merovane.App;

/// <summary>A text of the interface by its key. Whoever owns it has it loaded again when the language changes.</summary>
public sealed class TextResourceable : Label
{
    public required string StringId { get; init; }

    /// <summary>Shows the text of the key; without one the label keeps what it shows.</summary>
    public void LoadString()
    {
        try
        {
            Text = TextLookup.Get(StringId);
        }
        catch (ArgumentException failure)
        {
            AppLog.Error(failure.Message);
        }
    }

    protected override void OnCreate() => LoadString();
}
