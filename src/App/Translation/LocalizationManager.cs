namespace Merovane.App;

/// <summary>Knows the language of the interface and changes it.</summary>
public sealed class LocalizationManager : Singleton<LocalizationManager>
{
    private const string LanguageKey = "TranslationLanguageKey";

    private TranslationLanguage? cachedLanguage;

    /// <summary>Raised when the common texts of a newly set language are there; the others follow, or come when they are asked for.</summary>
    public event Action<TranslationLanguage>? OnLanguageChanged;

    public TranslationLanguage CurrentLanguage =>
        cachedLanguage ??= AppPrefs.GetChoice(LanguageKey, TranslationLanguage.English);

    public void SetLanguage(TranslationLanguage language)
    {
        cachedLanguage = language;
        AppPrefs.SetChoice(LanguageKey, language);
        StringXmlLoader.Instance.Reload(language);
        OnLanguageChanged?.Invoke(language);
    }
}
