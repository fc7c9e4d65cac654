namespace Merovane.App;

/// <summary>
/// Holds the texts of the chosen language. The few that the first picture needs are read at once,
/// those of the topics in the background when it is there.
/// </summary>
public sealed partial class StringXmlLoader : Singleton<StringXmlLoader>
{
    private const string CommonFile = "common.xml";
    private const float TimeForFirstPicture = 0.1f;

    private readonly Dictionary<string, (string Text, TranslationLanguage Language)> strings = [];
    private readonly Dictionary<string, (string Text, TranslationLanguage Language)> variantStrings = [];
    private Lazy<Task<List<StringFile.Entry>>>? remaining;
    private TranslationLanguage loadedLanguage;
    private int loadVersion;

    /// <summary>Raised when the last file of a load has been read.</summary>
    public event Action? OnAllStringsLoaded;

    /// <summary>The folder with one folder of string files for each language.</summary>
    public string Folder { get; init; } = Path.Combine(AppContext.BaseDirectory, "Resources", "Strings");

    /// <summary>Whether the texts of the topics are there too; no topic may open before.</summary>
    public bool AllStringsLoaded { get; private set; }

    /// <summary>The name of the folder with the texts of a language.</summary>
    public static string FolderOf(TranslationLanguage language) => language switch
    {
        TranslationLanguage.English => "en",
        TranslationLanguage.Portuguese => "pt_BR",
        TranslationLanguage.Spanish => "es",
        TranslationLanguage.Ukrainian => "uk",
        TranslationLanguage.German => "de_DE",
        TranslationLanguage.French => "fr_FR",
        TranslationLanguage.Polish => "pl_PL",
        TranslationLanguage.Korean => "ko",
        TranslationLanguage.Japanese => "ja",
        TranslationLanguage.ChineseSimplified => "zh_CN",
        _ => "empty",
    };

    public string GetString(string key)
    {
        RequireKey(key);
        return strings.TryGetValue(key, out var found) ? found.Text
            : throw new ArgumentException($"String resource not found: {key}", "resName");
    }

    /// <summary>The wording for one programming language, else the common one.</summary>
    public string GetString(string key, ProgrammingLanguage language)
    {
        RequireKey(key);
        var name = language.ToString().ToLowerInvariant();
        return variantStrings.TryGetValue(VariantKey(key, name), out var found) || strings.TryGetValue(key, out found) ? found.Text
            : throw new ArgumentException($"String resource not found: {key} (language: {name})", "resName");
    }

    /// <summary>Waits for the texts that are still being read, for whoever needs them at once.</summary>
    public void FinishLoading()
    {
        if (remaining is null)
            return;
        Store(remaining.Value.Result, loadedLanguage);
        remaining = null;
        AllStringsLoaded = true;
        OnAllStringsLoaded?.Invoke();
    }

    /// <summary>Forgets everything and reads another language.</summary>
    public void Reload(TranslationLanguage language)
    {
        strings.Clear();
        variantStrings.Clear();
        Load(language);
        ReadRemaining();
    }

    /// <summary>Calls back at once when all texts are there, otherwise at the end of this load and of every later one.</summary>
    public void SubscribeToAllStringsLoaded(Action? callback)
    {
        if (AllStringsLoaded)
            callback?.Invoke();
        else
            OnAllStringsLoaded += callback;
    }

    public void UnsubscribeFromAllStringsLoaded(Action? callback) => OnAllStringsLoaded -= callback;

    /// <summary>Every text that came from the files of a language.</summary>
    public IEnumerable<string> GetAllCachedValues(TranslationLanguage language) =>
        strings.Values.Concat(variantStrings.Values).Where(entry => entry.Language == language).Select(entry => entry.Text);

    public IEnumerable<string> GetAllCachedValues() =>
        strings.Values.Concat(variantStrings.Values).Select(entry => entry.Text);

    protected override void OnCreate()
    {
        base.OnCreate();
        Load(LocalizationManager.IsInitialized ? LocalizationManager.Instance.CurrentLanguage : TranslationLanguage.English);
    }

    protected override void OnEnable() => StartRoutine(Wait.AndCall(TimeForFirstPicture, ReadRemaining));

    private void RequireKey(string key)
    {
        if (string.IsNullOrEmpty(key))
            throw new ArgumentException("Resource name cannot be null or empty", "resName");
        // A language may change while a topic is open: its texts are waited for.
        if (!strings.ContainsKey(key))
            FinishLoading();
    }

    private static string VariantKey(string key, string programmingLanguage) => $"{key}|{programmingLanguage}";

    private void Load(TranslationLanguage language)
    {
        AllStringsLoaded = false;
        var version = ++loadVersion;
        var folder = Path.Combine(Folder, FolderOf(language));
        var common = Path.Combine(folder, CommonFile);
        Store(StringFile.Read(Path.Combine(Folder, "no_translation", CommonFile)), TranslationLanguage.English);
        Store(StringFile.Read(common), language);
        loadedLanguage = language;
        remaining = new(() => World.Current.InBackground(() => FilesIn(folder).Where(file => file != common).SelectMany(StringFile.Read).ToList(), _ =>
        {
            if (version == loadVersion)
                FinishLoading();
        }));
    }

    private static IEnumerable<string> FilesIn(string folder) =>
        Directory.Exists(folder) ? Directory.EnumerateFiles(folder, "*.xml", SearchOption.AllDirectories) : [];

    private void ReadRemaining() => _ = remaining?.Value;

    private void Store(List<StringFile.Entry> entries, TranslationLanguage language)
    {
        foreach (var (key, programmingLanguage, text) in entries)
            if (programmingLanguage is null)
                strings[key] = (text, language);
            else
                variantStrings[VariantKey(key, programmingLanguage)] = (text, language);
    }
}
