namespace Merovane.App;

/// <summary>A text by its key, put into words when it is shown: in the languages chosen at that moment. An empty key stands for no text.</summary>
public sealed class LocalizedMessage(string key, params object?[] arguments)
{
    /// <summary>A text without arguments is its key.</summary>
    public static implicit operator LocalizedMessage(string key) => new(key);

    public string BuildMessage()
    {
        var language = AppPrefs.GetProgrammingLanguage();
        return key == "" ? ""
            // Without arguments a text is shown as it stands, braces included.
            : arguments.Length == 0 ? TextLookup.GetForLanguage(key, language)
            : TextLookup.FormatForLanguage(key, language, arguments);
    }
}
