namespace Merovane.App;

/// <summary>The texts of the program by key, in the language the learner has chosen.</summary>
public static class TextLookup
{
    /// <summary>The text as it stands in its file: for names and titles, which hold no markup.</summary>
    public static string GetPlain(string key) => Find(key);

    public static string FormatPlain(string key, params object?[] arguments) => Fill(GetPlain(key), arguments);

    /// <summary>The text with the markup of the files turned into the tags that the text renderer knows.</summary>
    public static string Get(string key) => RichTextMarkup.Convert(GetPlain(key));

    /// <summary>Arguments may hold markup too.</summary>
    public static string Format(string key, params object?[] arguments) => RichTextMarkup.Convert(FormatPlain(key, arguments));

    /// <summary>The wording for one programming language, where there is one of its own.</summary>
    public static string GetForLanguage(string key, ProgrammingLanguage language) =>
        RichTextMarkup.Convert(Find(key, language));

    public static string FormatForLanguage(string key, ProgrammingLanguage language, params object?[] arguments) =>
        RichTextMarkup.Convert(Fill(Find(key, language), arguments));

    /// <summary>How a sentence names an index: English counts "0th, 1st, 2nd", other languages give the number.</summary>
    public static string IndexText(int index) =>
        LocalizationManager.Instance.CurrentLanguage == TranslationLanguage.English ? AppUtils.Ordinal(index) : $"{index}";

    /// <summary>A text that cannot be found costs a learner nothing but itself; tests must hear of it.</summary>
    private static string Find(string key, ProgrammingLanguage? language = null)
    {
        try
        {
            return language is { } chosen ? StringXmlLoader.Instance.GetString(key, chosen) : StringXmlLoader.Instance.GetString(key);
        }
        catch (ArgumentException failure) when (!World.Current.RaisesFailures)
        {
            AppLog.Error(failure.Message);
            return "";
        }
    }

    private static string Fill(string text, object?[] arguments) => string.Format(AppUtils.PrintedNumbers, text, arguments);
}
