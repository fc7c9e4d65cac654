namespace Merovane.App;

/// <summary>Knows which languages need a font of their own. It comes before its language is seen, and goes with it.</summary>
public sealed class FontAssetManager(FontAssetLoadingService loadingService, FontAssetLoaderDialog fontAssetLoaderDialog) : Singleton<FontAssetManager>
{
    private readonly FontAssetParams[] all = [new(FontAssetKey.Korean), new(FontAssetKey.Japanese), new(FontAssetKey.ChineseSimplified)];

    /// <summary>Changes the language of the program, at once or when its font has come.</summary>
    public void SwitchLanguage(TranslationLanguage language)
    {
        if (GetParams(language) is { } needed)
            World.Current.Watch(fontAssetLoaderDialog.SwitchLanguageAsync(needed));
        else
            LocalizationManager.Instance.SetLanguage(language);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        LocalizationManager.Instance.OnLanguageChanged += DropOtherFonts;
        if (GetParams(LocalizationManager.Instance.CurrentLanguage) is { } needed)
            World.Current.Watch(InitializeFontAsync(needed));
    }

    /// <summary>The font that a language needs; most need none.</summary>
    private FontAssetParams? GetParams(TranslationLanguage language) => Array.Find(all, font => font.Language == language);

    /// <summary>The language cannot be read without its font: the program goes on in English when there is none.</summary>
    private async Task InitializeFontAsync(FontAssetParams needed)
    {
        if (!await LoadAsync(needed))
            LocalizationManager.Instance.SetLanguage(TranslationLanguage.English);
    }

    /// <summary>A font on this machine is there in no time; only a download is worth a dialog.</summary>
    private async Task<bool> LoadAsync(FontAssetParams needed)
    {
        try
        {
            if (!await loadingService.NeedsDownloadAsync(needed.AssetKeyValue))
                return await loadingService.LoadFontAsync(needed.AssetKeyValue, null) is not null;
        }
        catch (Exception failure)
        {
            AppLog.Error($"Language initialization failed: {needed.AssetKeyValue}, {failure}");
            return false;
        }
        fontAssetLoaderDialog.Show();
        var result = await fontAssetLoaderDialog.SelectFontAsync(needed);
        fontAssetLoaderDialog.Hide();
        return result == FontLoadResult.Successful;
    }

    private void DropOtherFonts(TranslationLanguage language)
    {
        foreach (var font in all)
            if (font.Language != language)
                FallbackFontRegistry.RemoveByMarker(font.FallbackMarkerValue);
    }
}
