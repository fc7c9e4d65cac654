namespace Merovane.App;

/// <summary>
/// Holds the texts of the chosen language. The few that the first picture needs are read at once,
/// those of the topics in the background when it is there.
/// </summary>
public sealed partial class StringXmlLoader : Singleton<StringXmlLoader>
{
    private const string CommonFile = "common";
    private const float TimeForFirstPicture = 0.1f;

    private static readonly string[] DocumentFiles = ["whats_new_android", "whats_new_ios", "terms_of_service", "about_the_app"];

    private static readonly string[] TopicFiles =
    [
        "sort/bubble_sort", "sort/selection_sort", "sort/insertion_sort", "sort/merge_sort", "sort/heap_sort", "sort/quick_sort",
        "bst/traversal/pre_order", "bst/traversal/in_order", "bst/traversal/post_order", "bst/traversal/breadth_first",
        "bst/info_dialog/red_black_tree", "bst/info_dialog/binary_search_tree", "bst/info_dialog/avl_tree", "bst/tree_general",
        "bst/code_tab/code_tab_bst", "bst/code_tab/code_tab_avl", "bst/code_tab/code_tab_red_black",
        "hash_table/insert", "hash_table/delete",
        "graph/bfs", "graph/dfs", "graph/mst", "graph/dijkstra", "graph/graph_constructor", "graph/union_find_ds", "graph/kruskal",
        "graph/bellman_ford", "ds/array_ds", "ds/linked_list_ds", "ds/stack", "ds/queue", "ds/tree", "graph/top_sort_bfs",
    ];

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
        Load(language, [CommonFile, .. DocumentFiles], TopicFiles);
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
        var language = LocalizationManager.IsInitialized ? LocalizationManager.Instance.CurrentLanguage : TranslationLanguage.English;
        Load(language, [CommonFile], [.. DocumentFiles, .. TopicFiles]);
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

    private void Load(TranslationLanguage language, string[] atOnce, string[] inBackground)
    {
        AllStringsLoaded = false;
        var version = ++loadVersion;
        var folder = FolderOf(language);
        Store(Read("no_translation", CommonFile), TranslationLanguage.English);
        foreach (var file in atOnce)
            Store(Read(folder, file), language);
        loadedLanguage = language;
        remaining = new(() => World.Current.InBackground(() => inBackground.SelectMany(file => Read(folder, file)).ToList(), _ =>
        {
            if (version == loadVersion)
                FinishLoading();
        }));
    }

    private void ReadRemaining() => _ = remaining?.Value;

    private List<StringFile.Entry> Read(string folder, string file) => StringFile.Read(Path.Combine(Folder, folder, file + ".xml"));

    private void Store(List<StringFile.Entry> entries, TranslationLanguage language)
    {
        foreach (var (key, programmingLanguage, text) in entries)
            if (programmingLanguage is null)
                strings[key] = (text, language);
            else
                variantStrings[VariantKey(key, programmingLanguage)] = (text, language);
    }
}
