using System.Globalization;

namespace Merovane.App;

public static partial class AppPrefs
{
    private const string ProgrammingLanguageKey = "ProgrammingLanguageKey";
    private const string SyntaxThemeKey = "CodeHighlightSyntaxThemeKey";

    public static void SaveIntList(string key, IEnumerable<int> values) =>
        SetString(key, string.Join(',', values.Select(value => value.ToString(CultureInfo.InvariantCulture))));

    /// <summary>The stored numbers; none where the key is absent or holds anything else, an empty list included.</summary>
    public static int[]? LoadIntList(string key)
    {
        if (!HasKey(key))
            return null;
        try
        {
            return GetString(key).Split(',').Select(part => int.Parse(part, CultureInfo.InvariantCulture)).ToArray();
        }
        catch (Exception failure) when (failure is FormatException or OverflowException)
        {
            AppLog.Error($"{key}: {failure.Message}");
            return null;
        }
    }

    public static ProgrammingLanguage GetProgrammingLanguageSetting() =>
        GetChoice(ProgrammingLanguageKey, ProgrammingLanguage.Java);

    public static bool IsJavaSelected() =>
        !HasKey(ProgrammingLanguageKey) || GetString(ProgrammingLanguageKey) == nameof(ProgrammingLanguage.Java);

    public static bool IsPythonSelected() => GetString(ProgrammingLanguageKey) == nameof(ProgrammingLanguage.Python);

    public static ProgrammingLanguage GetProgrammingLanguage() =>
        IsJavaSelected() ? ProgrammingLanguage.Java
        : IsPythonSelected() ? ProgrammingLanguage.Python
        : throw new InvalidOperationException("Unknown programming language");

    public static void SetProgrammingLanguage(ProgrammingLanguage language) => SetChoice(ProgrammingLanguageKey, language);

    public static SyntaxTheme GetSyntaxTheme() => GetChoice(SyntaxThemeKey, SyntaxTheme.Xcode);

    public static void SetSyntaxTheme(SyntaxTheme theme) => SetChoice(SyntaxThemeKey, theme);

    /// <summary>A language that this version does not know would keep every step from playing.</summary>
    internal static void ForgetUnknownChoices()
    {
        ForgetUnknownChoice<ProgrammingLanguage>(ProgrammingLanguageKey);
        ForgetUnknownChoice<SyntaxTheme>(SyntaxThemeKey);
    }
}
