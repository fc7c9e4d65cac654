namespace Merovane.App;

/// <summary>The texts of the program by key, in the language the learner has chosen.</summary>
public static class TextLookup
{
    private static StringXmlLoader Loader => StringXmlLoader.Instance;

    /// <summary>The text as it stands in its file: for names and titles, which hold no markup.</summary>
    public static string GetPlain(string key) => Loader.GetString(key);

    public static string FormatPlain(string key, params object?[] arguments) => Fill(GetPlain(key), arguments);

    /// <summary>The text with the markup of the files turned into the tags that the text renderer knows.</summary>
    public static string Get(string key) => RichTextMarkup.Convert(GetPlain(key));

    /// <summary>Arguments may hold markup too.</summary>
    public static string Format(string key, params object?[] arguments) => RichTextMarkup.Convert(FormatPlain(key, arguments));

    /// <summary>The wording for one programming language, where there is one of its own.</summary>
    public static string GetForLanguage(string key, ProgrammingLanguage language) =>
        RichTextMarkup.Convert(Loader.GetString(key, language));

    public static string FormatForLanguage(string key, ProgrammingLanguage language, params object?[] arguments) =>
        RichTextMarkup.Convert(Fill(Loader.GetString(key, language), arguments));

    /// <summary>How a sentence names an index: English counts "0th, 1st, 2nd", other languages give the number.</summary>
    public static string IndexText(int index) =>
        LocalizationManager.Instance.CurrentLanguage == TranslationLanguage.English ? AppUtils.Ordinal(index) : $"{index}";

    private static string Fill(string text, object?[] arguments) => string.Format(AppUtils.PrintedNumbers, text, arguments);
}
