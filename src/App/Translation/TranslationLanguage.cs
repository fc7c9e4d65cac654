namespace Merovane.App;

/// <summary>The languages in which the program can speak; their names are what the preferences store.</summary>
public enum TranslationLanguage
{
    English,
    Portuguese,
    Spanish,
    Ukrainian,
    German,
    French,
    Polish,
    Korean,
    Japanese,
    ChineseSimplified,
}
