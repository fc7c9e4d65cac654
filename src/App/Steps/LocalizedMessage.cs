namespace Merovane.App;

/// <summary>A step's message by its key, so that it is shown in the languages chosen at that moment.</summary>
public sealed class LocalizedMessage : IMessageBuilder
{
    private readonly string textKey;
    private readonly object?[]? formatArgs;

    /// <summary>The text is shown as it stands, braces included.</summary>
    public LocalizedMessage(string key) => textKey = key;

    public LocalizedMessage(string key, params object?[] arguments)
    {
        textKey = key;
        formatArgs = arguments;
    }

    public string BuildMessage()
    {
        var language = AppUtils.GetProgrammingLanguage();
        return formatArgs is null
            ? TextLookup.GetForLanguage(textKey, language)
            : TextLookup.FormatForLanguage(textKey, language, formatArgs);
    }
}
